import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { UserLevel } from '@/core/model/enums';
import { useAppLevel, useUserInfo } from '@/core/store/accessors';
import { DailyEmptyView } from '@/daily/tab/DailyEmptyView';
import { feed, useDaily } from '@/daily/tab/feed';
import { DailyListHashTag } from '@/daily/tab/hashtags/DailyListHashTag';
import { LongList, PillButton, RefreshControl, Screen } from '@/ui';
import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';
import { BlockTopicRegistrationView } from '@/unreached/booking/booked/BlockTopicRegistrationView';

import { DailyBannerView } from './blocks/DailyBannerView';
import { DailyListSuggestMod } from './blocks/DailyListSuggestMod';
import { DailyProgress } from './blocks/DailyProgress';
import { DailyWarningView } from './blocks/DailyWarningView';
import { blocksOf } from './blocksOf';
import { type DailyRow, rowsOf } from './rowsOf';
import { DailyListTopicTitle } from './topics/DailyListTopicTitle';
import { DailyTestLevel } from './topics/DailyTestLevel';
import { levelsOf } from './topics/levelsOf';
import { someOf } from './topics/someOf';
import { TopicsSideBySide } from './topics/TopicsSideBySide';
import { useDailyTopic } from './topics/useDailyTopic';

const MOST_OTHERS = 5;
const keyOf = ({ key }: DailyRow) => key;

/** Every topic of today and tomorrow in one long list, among the service's blocks. */
export function DailyScreen() {
  const { dailyUIBlock } = useDaily();
  const { navigate } = useNavigation();
  const level = useAppLevel(useUserInfo()?.level);
  const isTest = !level || level.topic_level === UserLevel.TEST;
  const topics = useDailyTopic();
  // The lots are drawn once for each answer, not each time the screen is.
  const others = useMemo(() => someOf(topics.diffLevel, MOST_OTHERS), [topics.diffLevel]);
  const [pickedTab, setCurrentTab] = useState(0);

  const levels = levelsOf(topics.diffLevel);
  const currentTab = pickedTab in levels ? pickedTab : 0;
  const rows = rowsOf(blocksOf(dailyUIBlock, isTest), topics, {
    others,
    level: levels[currentTab],
    columns: NUM_OF_COLS,
  });
  const views: Record<string, (row: DailyRow) => ReactElement | undefined> = {
    progress: ({ block }) => block?.progress_config && <DailyProgress {...block.progress_config} />,
    alert: ({ block }) => <DailyWarningView data={block?.alert_config?.alerts ?? []} />,
    suggest_mod: () => <DailyListSuggestMod />,
    hash_tag: () => <DailyListHashTag />,
    banner: () => <DailyBannerView />,
    registered_topics: () => <BlockTopicRegistrationView style={styles.booked} />,
    topic: ({ topics: side, category }) => <TopicsSideBySide topics={side} category={category} />,
    topic_talking_mod_with_one_user: () => <DailyListTopicTitle type="today" />,
    topic_up_coming: () => <DailyListTopicTitle type="tomorrow" />,
    topic_up_coming_level: () => <DailyListTopicTitle type="tomorrow" />,
    topic_diff_level: () => <DailyListTopicTitle type="diffLevel" />,
    topic_test_level: () => (
      <DailyTestLevel levels={levels} currentTabIndex={currentTab} setCurrentTab={setCurrentTab} />
    ),
    see_all: () => <PillButton tx="common.viewAll" onPress={() => navigate('AllDiffLevelTopic')} style={styles.all} />,
  };
  return (
    <Screen>
      <LongList
        data={dailyUIBlock.length > 0 ? rows : []}
        keyExtractor={keyOf}
        renderItem={({ item }) => views[item.type]?.(item) ?? null}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void feed.load(false)} />}
        ListEmptyComponent={DailyEmptyView}
        contentContainerStyle={styles.content}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 16 },
  booked: { marginHorizontal: SPACE.page, marginBottom: DAILY_SCREEN_GAP, backgroundColor: COLOR.primary[100] },
  all: { alignSelf: 'center', marginBottom: DAILY_SCREEN_GAP },
});
