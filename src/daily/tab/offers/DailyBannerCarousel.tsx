import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BannerPosition } from '@/core/model/enums';
import { useFetchListBanner } from '@/core/queries/dailyQueries';
import { openAddress } from '@/shell/links';
import { Dots, Image, Pager, ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import { useDaily } from '../feed';
import { useTabReload } from '../rows/useTabReload';
import { pagesOf, proportionsOf } from './banners';

/** What is new in the app, to be leafed through. */
export function DailyBannerCarousel() {
  const { isFetching } = useDaily();
  const { data, isPending, refetch } = useFetchListBanner();
  useTabReload(refetch);
  const [turnedTo, setTurnedTo] = useState(0);
  const { width: screenWidth } = useScreenSize();
  const perPage = useIsWide() ? 2 : 1;

  const banners = data?.data.filter(({ position }) => position === BannerPosition.PREMIUM) ?? [];
  const width = (screenWidth - SPACE.page) / perPage - SPACE.page;
  const height = width / proportionsOf(banners);
  const pages = pagesOf(banners, perPage);
  // Until they have come, there will be several: nothing moves then.
  const hasDots = isPending || pages.length > 1;
  if (isFetching || isPending) {
    return (
      <View style={[styles.block, styles.page, hasDots && styles.aboveDots]}>
        {Array.from({ length: perPage }, (_, place) => (
          <ShimmerPlaceholder key={place} loading style={styles.place} shimmerStyle={[styles.onItsWay, { height }]} />
        ))}
      </View>
    );
  }
  if (banners.length === 0) return null;

  const index = Math.min(turnedTo, pages.length - 1);
  return (
    <View style={styles.block}>
      <Pager index={index} onTurn={setTurnedTo} isEager style={{ height }}>
        {pages.map((page) => (
          <View key={page[0]?.id} style={styles.page}>
            {page.map(({ id, key, url, image }) => (
              <Image
                key={id}
                source={image.url}
                resizeMode="contain"
                accessibilityLabel={key}
                onPress={() => openAddress(url)}
                style={[styles.banner, { width, height }]}
              />
            ))}
          </View>
        ))}
      </Pager>
      {hasDots && <Dots count={pages.length} index={index} color={COLOR.blue} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, marginBottom: DAILY_SCREEN_GAP },
  /** The room of the dots. */
  aboveDots: { paddingBottom: 20 },
  place: { flex: 1 },
  onItsWay: { margin: 0, borderRadius: 16 },
  page: { flexDirection: 'row', gap: SPACE.page, paddingHorizontal: SPACE.page },
  banner: { flexShrink: 1, borderRadius: 16 },
});
