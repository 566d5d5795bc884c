import { StyleSheet, View } from 'react-native';

import { BannerPosition } from '@/core/model/enums';
import { useFetchListBanner } from '@/core/queries/dailyQueries';
import { DailyBannerCarousel } from '@/daily/tab/offers/DailyBannerCarousel';
import { RowTitle } from '@/daily/tab/rows/RowTitle';

/** The banners under a title of their own. */
export function DailyBannerView() {
  const hasBanners = useFetchListBanner().data?.data.some(({ position }) => position === BannerPosition.PREMIUM);
  return (
    <View style={styles.block}>
      {hasBanners && <RowTitle tx="daily.whyPremium" />}
      <DailyBannerCarousel />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
});
