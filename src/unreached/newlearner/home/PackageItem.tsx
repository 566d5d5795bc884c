/*
 * Draws one row in a list of lesson packages, with a button that hands the choice back to the
 * caller. The words come from `packageTexts`, the price of a lesson from the package itself. The
 * price is built once and then placed in one of two spots: under the number of lessons on a phone,
 * between the texts and the button on a tablet.
 */
import { StyleSheet, View } from 'react-native';

import type { SubscriptionPackage } from '@/core/model/paymentRecords';
import { dollarText } from '@/core/text';
import { Chip, Divider, I18Text, PillButton } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR, tintAt } from '@/ui/theme';

import { packageTexts } from './packageTexts';

interface PackageItemProps {
  item: SubscriptionPackage;
  /** In the list, from 0. */
  index: number;
  /**
   * Leaves out the divider below, so that lines stand between packages and not under the last one.
   */
  isLastItem: boolean;
  onPress: () => void;
}

/** A package that suits the learner, with the price of one lesson. */
export function PackageItem({ item, index, isLastItem, onPress }: PackageItemProps) {
  const { title, lessons, saving } = packageTexts(item);
  const each = dollarText(item.initial_price.session_price);
  // Without a text for the price, "/lesson" goes too.
  const price = each && (
    <View style={styles.price}>
      <I18Text text={each} size={30} />
      <I18Text text="/lesson" size={20} />
    </View>
  );
  return (
    <>
      <View style={styles.item}>
        <View style={styles.half}>
          <I18Text text={title} size="xl" weight="medium" style={[styles.tag, { backgroundColor: tintAt(index) }]} />
          <I18Text text={lessons} size="lg" color={COLOR.gray[700]} />
          {!isTablet && price}
        </View>
        {isTablet && price}
        <View style={styles.end}>
          {saving && <Chip text={saving} fill={COLOR.green[200]} style={styles.saving} />}
          <PillButton label="Buy now" onPress={onPress} />
        </View>
      </View>
      {!isLastItem && <Divider />}
    </>
  );
}

/**
 * `overflow: 'hidden'` on the tag clips its background to the rounded corners.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: SPACE.card },
  half: {
    flex: 1,
    alignItems: isTablet ? 'center' : 'flex-start',
    flexDirection: isTablet ? 'row' : 'column',
    gap: isTablet ? 16 : 8,
  },
  tag: { borderRadius: 12, paddingHorizontal: 12, paddingVertical: 4, overflow: 'hidden' },
  price: { flexDirection: 'row', alignItems: 'baseline' },
  end: isTablet
    ? { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12, minWidth: 190 }
    : { alignItems: 'flex-end', gap: 12 },
  saving: { alignSelf: 'auto' },
});
