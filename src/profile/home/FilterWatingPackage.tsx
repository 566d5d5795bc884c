import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import { $router } from '@/shell/router';
import { Chip, Divider, I18Text, PillButton } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

import { PackageExpiredCountdown } from './PackageExpiredCountdown';

/** One purchase that waits for its payment. */
export const FilterWatingPackage = memo(function FilterWatingPackage({ item }: { item: PurchasedPackage }) {
  const { id, package_info, amount, currency, expired_at } = item;
  const price = moneyText(amount, currency);
  return (
    <>
      <Divider />
      <View style={styles.row}>
        <I18Text text={package_info.name} size="md" weight="bold" />
        <View style={styles.line}>
          {price && <I18Text text={price} weight="medium" color={INK.orange} />}
          <Chip tx="profile.payment_status_waiting" fill={COLOR.yellow} />
        </View>
        <View style={styles.line}>
          <I18Text tx="profile.payment_pending_expired_time" size="xs" />
          <PackageExpiredCountdown expiredAt={expired_at} />
          <PillButton
            tx="payment.payment_paid"
            look="filled"
            onPress={() => $router.push('PurchaseDetail', { id, temp: item })}
            style={styles.pay}
          />
        </View>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  row: { gap: 4, paddingVertical: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  pay: { marginStart: 'auto' },
});
