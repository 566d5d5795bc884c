import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { ClassHistoryRecord } from '@/core/model/afterLessonRecords';
import { Pages } from '@/core/paging/Pages';
import { fetchModeratorStatusAction } from '@/core/store/relationActions';
import { store } from '@/core/store/store';
import { PagedList, usePages } from '@/ui';

import { ClassHistorySkeletonView } from './ClassHistorySkeletonView';
import { NoClasses } from './NoClasses';
import { PICTURE, TopicRoomItem } from './TopicRoomItem';

/** A page of lessons. How the learner stands to their teachers follows, for the hearts. */
async function fetchLessons(next?: string) {
  const reply = await api.history.roomHistories(next);
  const teachers = reply.data.map(({ moderator_id }) => moderator_id).filter(Boolean);
  void store.dispatch(fetchModeratorStatusAction(teachers));
  return reply;
}

/** The lessons that the learner took part in, as the service orders them. */
export function ClassHistoryListView() {
  const pages = usePages(() => new Pages(fetchLessons), { reloadsOnReturn: true });
  const row = useCallback(({ item }: { item: ClassHistoryRecord }) => <TopicRoomItem item={item} />, []);
  return (
    <PagedList
      pages={pages}
      renderItem={row}
      canPull={false}
      skeleton={<ClassHistorySkeletonView picture={PICTURE} />}
      empty={<NoClasses />}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16, paddingBottom: 16 },
});
