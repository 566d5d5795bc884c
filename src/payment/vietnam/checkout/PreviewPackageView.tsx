import { StyleSheet, View } from 'react-native';

import type { PreviewPurchased } from '@/core/model/paymentRecords';
import { Divider, I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { INK } from '@/ui/theme';

import { CoursePrice } from '../../purchases/CoursePrice';
import { TotalPriceView } from '../../purchases/TotalPriceView';
import { VoucherItemView } from '../../purchases/VoucherItemView';

/** What is about to be bought: the package with its gifts, what vouchers take off, and the total. */
export const PreviewPackageView = ({ previewPackage }: { previewPackage: PreviewPurchased }) => {
  const { package_info: info, promotions, total_price } = previewPackage;
  return (
    <View style={styles.part}>
      <I18Text tx="payment.payment_detail_price_title" role="heading" size="md" weight="bold" />
      <View style={styles.package}>
        <CoursePrice course={info} currency={info.currency} fullPrice={info.original_price} discount={info.discount} />
        {info.gift_packages.map((gift, place) => (
          <I18Text key={place} text={gift.name} size="xs" color={INK.green} />
        ))}
      </View>
      <Divider />
      {promotions.map((promotion) => (
        <VoucherItemView key={promotion.code} promote={promotion} />
      ))}
      {total_price !== undefined && <TotalPriceView price={total_price} currency={info.currency} />}
    </View>
  );
};

const styles = StyleSheet.create({
  part: { gap: SPACE.blocks, paddingVertical: 16 },
  package: { gap: 8 },
});
