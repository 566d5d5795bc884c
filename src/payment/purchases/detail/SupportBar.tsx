import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

import { SupportButton } from '../SupportButton';

/** Help with a payment. */
export const SupportBar = () => (
  <View style={styles.bar}>
    <I18Text tx="profile.purchasehistory.chat_with_tavo_desc" size="xs" align="center" color={COLOR.gray[700]} />
    <SupportButton />
  </View>
);

const styles = StyleSheet.create({ bar: { ...paddedColumn, maxWidth: 464, gap: 8, paddingVertical: 12 } });
