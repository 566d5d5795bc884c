import { StyleSheet, View } from 'react-native';

import { useIsInReview } from '@/core/store/accessors';
import { RefreshControl, Screen } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { COLOR } from '@/ui/theme';

import { LessonAndRateCard } from './LessonAndRateCard';
import { MenuSettingCard } from './MenuSettingCard';
import { UserInfoCard } from './UserInfoCard';
import { UserPurchasePackageCard } from './UserPurchasePackageCard';
import { useProfileLoads } from './useProfileLoads';
import { WaitingPackageList } from './WaitingPackageList';

/** Who the learner is, what they have learnt and own, and the way to all pages about it. */
export default function ProfileScreen() {
  const { waiting, isRefreshing, refresh } = useProfileLoads();
  const isInReview = useIsInReview();
  const isWide = useIsWide();
  return (
    <Screen
      preset="scroll"
      backgroundColor={COLOR.background[500]}
      ScrollViewProps={{ refreshControl: <RefreshControl refreshing={isRefreshing} onRefresh={refresh} /> }}
      contentContainerStyle={[styles.page, isWide && styles.wide]}
    >
      <View style={[styles.cards, isWide && styles.own]}>
        <UserInfoCard />
        <LessonAndRateCard />
        {!isInReview && <UserPurchasePackageCard />}
      </View>
      <View style={[styles.cards, isWide && styles.ways]}>
        {!isInReview && <WaitingPackageList package={waiting} />}
        <MenuSettingCard />
      </View>
    </Screen>
  );
}

const GAP = 16;

const styles = StyleSheet.create({
  page: { gap: GAP, padding: GAP, paddingBottom: 32 },
  wide: { flexDirection: 'row', alignItems: 'flex-start', width: '100%', maxWidth: 1040, alignSelf: 'center' },
  cards: { gap: GAP },
  own: { flex: 3 },
  ways: { flex: 2 },
});
