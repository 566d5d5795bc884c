/*
 * Shows one tab for each level, a hint below them and the title of the topics that follow. It
 * keeps no choice of its own: the current tab comes in as an index, and a pick goes out through
 * setCurrentTab for the owner to act on.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/store';
import { I18Text } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { TabRow } from '@/ui/pager/TabRow';
import { COLOR } from '@/ui/theme';

import { DailyListTopicTitle } from './DailyListTopicTitle';

interface DailyTestLevelProps {
  levels: readonly number[];
  /**
   * A position in levels, not a level: with the levels 2, 3, 5 the index 1 means level 3.
   */
  currentTabIndex: number;
  setCurrentTab: (index: number) => void;
}

/** Whoever has no level yet looks at the topics of one after the other. */
export function DailyTestLevel({ levels, currentTabIndex, setCurrentTab }: DailyTestLevelProps) {
  const id = useId();
  const known = useAppSelector(({ configure }) => configure.levels.entities);
  // Tabs keep the order of levels, which the index relies on. A level the store does not know yet
  // gets an empty text, but its tab stays, so no index shifts.
  const tabs = levels.map((level) => ({ key: String(level), text: known[String(level)]?.topic_name ?? '' }));
  return (
    <View>
      <View style={styles.tabs}>
        <TabRow id={id} tabs={tabs} index={currentTabIndex} onPick={setCurrentTab} look="pills" />
      </View>
      <I18Text tx="daily.testLevelHint" size="xs" color={COLOR.gray[700]} style={styles.hint} />
      <DailyListTopicTitle type="testLevel" />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginHorizontal: SPACE.page,
    borderRadius: 26,
    padding: 4,
    backgroundColor: COLOR.background[50],
  },
  hint: { padding: SPACE.page },
});
