/*
 * Shows a purchase as one card, from top to bottom: status, code, the course bought, the vouchers
 * used, the total and the way of paying. It only hands out the fields of `purchase` to smaller
 * views and neither loads nor changes anything. What the caller passes as children ends up in the
 * last line, after the name of the payment method.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import { Divider, I18Text, Image } from '@/ui';
import { INK } from '@/ui/theme';

import { DetailStatusPaymentCard } from '../status/DetailStatusPaymentCard';
import { VoucherItemView } from '../transfer/VoucherItemView';
import { CoursePrice } from './CoursePrice';
import { PartCard } from './PartCard';

interface InfomationPaymentCardProps {
  purchase: PurchasedPackage;
  /** Stands beside the way in which it is paid. */
  children?: ReactNode;
}

/** What has become of a purchase, what was bought, and what it costs. */
export function InfomationPaymentCard({ purchase, children }: InfomationPaymentCardProps) {
  // `amount` is shown as the total just as it came; nothing is added up here from the package and
  // its promotions. The currency of the purchase serves both the course price and the total.
  // Promotions are keyed by `code`, so a code may stand only once in the list.
  const { status, code, package_info, promotions, amount, currency, payment_info } = purchase;
  return (
    <PartCard>
      <DetailStatusPaymentCard status={status} />
      <I18Text align="center">
        <I18Text tx="profile.purchasehistory.payment_transaction_id_format" />{' '}
        <I18Text text={code} weight="medium" color={INK.orange} selectable />
      </I18Text>
      <Divider />
      <I18Text tx="profile.purchasehistory.confirm_course_title" role="heading" size="md" weight="bold" />
      <CoursePrice bought={package_info} currency={currency} />
      <Divider />
      {promotions.map((promotion) => (
        <VoucherItemView key={promotion.code} promote={promotion} />
      ))}
      <View style={styles.line}>
        <I18Text tx="profile.purchasehistory.payment_total_price" weight="medium" style={styles.label} />
        <I18Text text={moneyText(amount, currency)} size="xl" weight="bold" />
      </View>
      <Divider />
      <I18Text tx="profile.purchasehistory.payment_method" weight="bold" />
      <View style={styles.line}>
        {payment_info.icon !== '' && <Image source={payment_info.icon} resizeMode="contain" style={styles.sign} />}
        <I18Text text={payment_info.name} style={styles.label} />
        {children}
      </View>
    </PartCard>
  );
}

/**
 * A label grows into the room that is left and pushes what follows to the end of the line. With
 * less than about 90 for it, the line wraps.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: 90 },
  sign: { width: 50, height: 50 },
});
