import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { LevelRating } from '@/core/model/afterLessonRecords';
import { Pages } from '@/core/paging/Pages';
import { LoadingRows, MessageView, PagedList, Screen, usePages } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { HistoryRatingItem, PICTURE } from './HistoryRatingItem';

const row = ({ item }: { item: LevelRating }) => <HistoryRatingItem item={item} />;

/** How teachers have rated the learner's level, as the service orders them. */
export default function HistoryRatingScreen() {
  const pages = usePages(() => new Pages(api.popup.getHistoryRate));
  return (
    <Screen safeAreaEdges={['bottom']}>
      <PagedList
        pages={pages}
        renderItem={row}
        skeleton={<LoadingRows picture={PICTURE} lines={['70%', '45%', '55%', '35%']} />}
        empty={<MessageView icon="zerirev" tx="profile.rating.rate_history_empty" />}
        contentContainerStyle={styles.rows}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: SPACE.page, paddingBottom: 16 },
});
