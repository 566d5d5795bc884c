/*
 * Shows a label and the total, formatted in the given currency, on one row.
 */
import { StyleSheet, View } from 'react-native';

import { moneyText } from '@/core/text';
import { I18Text } from '@/ui';

interface TotalPriceViewProps {
  price: number;
  currency: string;
}

/** What is to be paid in the end. */
export const TotalPriceView = ({ price, currency }: TotalPriceViewProps) => (
  <View style={styles.line}>
    <I18Text tx="profile.purchasehistory.payment_total_price" weight="medium" />
    <I18Text text={moneyText(price, currency)} size="xl" weight="bold" style={styles.price} />
  </View>
);

/**
 * A price without room beside the label wraps below it, and the automatic margin still keeps it at
 * the end.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  price: { marginStart: 'auto' },
});
