import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterTypeT } from '@/core/model/communityRoomEnums';
import { useAppSelector } from '@/core/store/store';
import { TabRow } from '@/ui/pager/TabRow';

import { lobbyList } from './lobbyList';

const FILTERS = [FilterTypeT.ALL, FilterTypeT.BY_ME];
const TABS = [
  { key: 'all', text: 'All' },
  { key: 'by-me', text: 'By me' },
];

/** All rooms, or the learner's own. */
export function TabByMe() {
  const filter = useAppSelector(({ groupTalk }) => groupTalk.filterType);
  const pick = (index: number) => lobbyList.pick(FILTERS[index] ?? FilterTypeT.ALL);
  return (
    <View style={styles.row}>
      <TabRow id={useId()} tabs={TABS} index={FILTERS.indexOf(filter)} onPick={pick} look="buttons" isAtStart />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
