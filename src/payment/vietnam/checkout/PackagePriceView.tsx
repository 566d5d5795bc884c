import { StyleSheet, View } from 'react-native';

import type { PackageInfo } from '@/core/model/paymentRecords';
import { I18Text } from '@/ui';
import { INK } from '@/ui/theme';

import { CoursePrice } from '../../purchases/CoursePrice';

/** The package with its price, and the gifts that come with it. */
export const PackagePriceView = ({ info }: { info: PackageInfo }) => (
  <View style={styles.part}>
    <CoursePrice course={info} currency={info.currency} fullPrice={info.original_price} discount={info.discount} />
    {info.gift_packages.map((gift, place) => (
      <I18Text key={place} text={gift.name} size="xs" color={INK.green} />
    ))}
  </View>
);

const styles = StyleSheet.create({ part: { gap: 8 } });
