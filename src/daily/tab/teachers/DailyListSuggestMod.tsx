import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModInfoModal, useModInfoRef } from '@/booking';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { useFetchListSuggestMod } from '@/core/queries/dailyQueries';
import { I18Text, LongList } from '@/ui';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';

import { useDaily } from '../useDaily';
import { DailyModeratorView } from './DailyModeratorView';
import { LoadingModerators } from './LoadingModerators';

const COUNT = 10;

const keyOf = (mod: ModeratorSuggestion) => String(mod.moderator_id);

/** The teachers whom learners rate highest. */
export function DailyListSuggestMod() {
  const { isFetching } = useDaily();
  const { data, isPending, refetch } = useFetchListSuggestMod(COUNT);
  const info = useModInfoRef();
  useEffect(() => {
    if (isFetching) void refetch();
  }, [isFetching, refetch]);

  const card = useCallback(
    ({ item }: { item: ModeratorSuggestion }) => (
      <View style={styles.cell}>
        <DailyModeratorView mod={item} onOpen={(mod) => info.current?.onShow(mod)} />
      </View>
    ),
    [info],
  );
  return (
    <View style={styles.block}>
      <I18Text tx="daily.topTeacher" role="heading" size="md" weight="bold" style={styles.title} />
      {isFetching || isPending ? (
        <LoadingModerators />
      ) : (
        <LongList
          horizontal
          data={data?.data ?? []}
          keyExtractor={keyOf}
          renderItem={card}
          contentContainerStyle={styles.row}
        />
      )}
      <ModInfoModal ref={info} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: DAILY_SCREEN_GAP },
  title: { paddingHorizontal: 16, paddingBottom: 12 },
  row: { paddingStart: 4, paddingEnd: 16 },
  cell: { paddingStart: 12 },
});
