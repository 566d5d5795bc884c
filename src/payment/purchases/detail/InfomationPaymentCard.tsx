import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { Divider, I18Text, Image } from '@/ui';

import { CoursePrice } from '../CoursePrice';
import { DetailStatusPaymentCard } from '../DetailStatusPaymentCard';
import { TotalPriceView } from '../TotalPriceView';
import { TransactionCode } from '../TransactionCode';
import { VoucherItemView } from '../VoucherItemView';
import { PartCard } from './PartCard';

interface InfomationPaymentCardProps {
  purchase: PurchasedPackage;
  /** Stands beside the way in which it is paid. */
  children?: ReactNode;
}

/** What has become of a purchase, what was bought, and what it costs. */
export function InfomationPaymentCard({ purchase, children }: InfomationPaymentCardProps) {
  const { status, code, package_info, promotions, amount, currency, payment_info } = purchase;
  return (
    <PartCard>
      <DetailStatusPaymentCard status={status} />
      <TransactionCode code={code} align="center" />
      <Divider />
      <I18Text tx="profile.purchasehistory.confirm_course_title" role="heading" size="md" weight="bold" />
      <CoursePrice
        course={package_info}
        currency={currency}
        fullPrice={package_info.initial_price.original_price}
        discount={package_info.discount || undefined}
      />
      <Divider />
      {promotions.map((promotion) => (
        <VoucherItemView key={promotion.code} promote={promotion} />
      ))}
      {amount !== undefined && (
        <>
          <TotalPriceView price={amount} currency={currency} />
          <Divider />
        </>
      )}
      <View style={styles.line}>
        <I18Text tx="profile.purchasehistory.payment_method" role="heading" weight="bold" style={styles.title} />
        <View style={styles.method}>
          {payment_info.icon !== '' && <Image source={payment_info.icon} resizeMode="contain" style={styles.sign} />}
          <I18Text text={payment_info.name} style={styles.name} />
        </View>
        {children}
      </View>
    </PartCard>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  title: { flexGrow: 1 },
  method: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  name: { flexShrink: 1 },
  sign: { width: 50, height: 50 },
});
