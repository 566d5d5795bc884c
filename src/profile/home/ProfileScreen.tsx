import { StyleSheet, View } from 'react-native';

import { useIsInReview } from '@/core/store/accessors';
import { RefreshControl, Screen, useIsWhole } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { LessonAndRateCard } from './LessonAndRateCard';
import { LoadingMenuCard } from './LoadingMenuCard';
import { LoadingPurchaseCard } from './LoadingPurchaseCard';
import { MenuSettingCard } from './MenuSettingCard';
import { useProfileLoads } from './useProfileLoads';
import { UserInfoCard } from './UserInfoCard';
import { UserPurchasePackageCard } from './UserPurchasePackageCard';
import { WaitingPackageList } from './WaitingPackageList';

/** For what decides which cards there are, and how high. */
const WAITS_FOR_MS = 1000;

/** Who the learner is, what they have learnt and own, and the way to all pages about it. */
export default function ProfileScreen() {
  const { waiting, isAnswered, isRefreshing, refresh } = useProfileLoads();
  const isInReview = useIsInReview();
  const isWhole = useIsWhole({ areIn: isAnswered || isInReview, atMost: WAITS_FOR_MS });
  return (
    <Screen
      preset="scroll"
      backgroundColor={COLOR.background[500]}
      ScrollViewProps={{ refreshControl: <RefreshControl refreshing={isRefreshing} onRefresh={refresh} /> }}
      contentContainerStyle={styles.page}
    >
      <View style={[styles.cards, styles.own]}>
        <UserInfoCard />
        <LessonAndRateCard isWhole={isWhole} />
        {!isInReview && (isWhole ? <UserPurchasePackageCard /> : <LoadingPurchaseCard />)}
      </View>
      <View style={[styles.cards, styles.ways]}>
        {!isInReview && isWhole && <WaitingPackageList package={waiting} />}
        {isWhole ? <MenuSettingCard /> : <LoadingMenuCard />}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  /** Side by side where there is room for both. */
  page: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    alignSelf: 'center',
    gap: SPACE.blocks,
    width: '100%',
    maxWidth: 1040,
    padding: SPACE.page,
    paddingBottom: 32,
  },
  cards: { flexShrink: 1, gap: SPACE.blocks },
  own: { flexGrow: 3, flexBasis: 400 },
  ways: { flexGrow: 2, flexBasis: 280 },
});
