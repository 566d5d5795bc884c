import { StyleSheet, View } from 'react-native';

import type { PreviewPurchased } from '@/core/model/paymentRecords';
import { Divider, I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { TotalPriceView } from '../../purchases/TotalPriceView';
import { VoucherItemView } from '../../purchases/VoucherItemView';
import { PackagePriceView } from './PackagePriceView';

/** What is about to be bought: the package, what vouchers take off, and the total. */
export const PreviewPackageView = ({ previewPackage }: { previewPackage: PreviewPurchased }) => {
  const { package_info, promotions, total_price } = previewPackage;
  return (
    <View style={styles.part}>
      <I18Text tx="payment.payment_detail_price_title" role="heading" size="md" weight="bold" />
      <PackagePriceView info={package_info} />
      <Divider />
      {promotions.map((promotion) => (
        <VoucherItemView key={promotion.code} promote={promotion} />
      ))}
      {total_price !== undefined && <TotalPriceView price={total_price} currency={package_info.currency} />}
    </View>
  );
};

const styles = StyleSheet.create({ part: { gap: SPACE.blocks, paddingVertical: 16 } });
