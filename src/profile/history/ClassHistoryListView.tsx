import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { ClassHistoryRecord } from '@/core/model/afterLessonRecords';
import { Pages } from '@/core/paging/Pages';
import { fetchModeratorStatusAction } from '@/core/store/relationActions';
import { store } from '@/core/store/store';
import { usePages } from '@/ui';

import { HistoryList } from './HistoryList';
import { PICTURE, TopicRoomItem } from './TopicRoomItem';

const row = ({ item }: { item: ClassHistoryRecord }) => <TopicRoomItem item={item} />;

/** A page of lessons. How the learner stands to their teachers follows, for the hearts. */
async function fetchLessons(next?: string) {
  const reply = expectSuccess(await api.history.roomHistories(next));
  const teachers = reply.data.map(({ moderator_id }) => moderator_id).filter(Boolean);
  void store.dispatch(fetchModeratorStatusAction(teachers));
  return reply;
}

/** The lessons that the learner took part in, as the service orders them. */
export function ClassHistoryListView() {
  const pages = usePages(() => new Pages(fetchLessons), { reloadsOnReturn: true });
  return <HistoryList pages={pages} renderItem={row} picture={PICTURE} lines={5} />;
}
