import { StyleSheet } from 'react-native';

import type { PurchasedPackage } from '@/core/model/paymentRecords';
import { I18Text } from '@/ui';

import { Card } from '../rows/Card';
import { FilterWatingPackage } from './FilterWatingPackage';

/** Purchases that wait for their payment. Without any there is no card. */
export function WaitingPackageList({ package: purchases = [] }: { package?: readonly PurchasedPackage[] }) {
  if (purchases.length === 0) return null;
  return (
    <Card>
      <I18Text tx="profile.payment_status_notice" size="xs" style={styles.notice} />
      {purchases.map((item) => (
        <FilterWatingPackage key={item.id} item={item} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  notice: { paddingTop: 12, paddingBottom: 8 },
});
