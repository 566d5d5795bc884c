import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModInfoModal, useModInfoRef } from '@/booking';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { useFetchListSuggestMod } from '@/core/queries/dailyQueries';
import { useAppConfiguration } from '@/core/store/accessors';
import { RelationActions } from '@/core/store/relationSlice';
import { useAppDispatch } from '@/core/store/store';
import { I18Text, LongList } from '@/ui';
import { DAILY_SCREEN_GAP } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

import { RowTitle } from '../../tab/rows/RowTitle';
import { useTabReload } from '../../tab/rows/useTabReload';
import { Instruction } from './Instruction';
import { SuggestedTeacher } from './SuggestedTeacher';

const keyOf = ({ moderator_id }: ModeratorSuggestion) => String(moderator_id);

/** What a lesson is, and with whom it could be. */
export function DailyListSuggestMod() {
  const { data, refetch } = useFetchListSuggestMod(10);
  const { ROOM_DURATION_MINUTES } = useAppConfiguration();
  const dispatch = useAppDispatch();
  const info = useModInfoRef();
  useTabReload(() => refetch({ cancelRefetch: false }));
  useEffect(() => {
    for (const { moderator_id: id, status } of data?.data ?? []) {
      dispatch(RelationActions.updateModStatus({ id, status }));
    }
  }, [data, dispatch]);

  const teacher = useCallback(
    ({ item }: { item: ModeratorSuggestion }) => (
      <SuggestedTeacher mod={item} onOpen={(mod) => info.current?.onShow(mod)} />
    ),
    [info],
  );
  return (
    <View style={styles.block}>
      <RowTitle tx="daily.dailyTopic" />
      <Instruction />
      <I18Text
        tx="daily.talkDurationMinute"
        txOptions={{ minute: ROOM_DURATION_MINUTES || 4 }}
        color={COLOR.gray[700]}
        style={styles.duration}
      />
      <LongList
        horizontal
        data={data?.data ?? []}
        keyExtractor={keyOf}
        renderItem={teacher}
        contentContainerStyle={styles.row}
      />
      <ModInfoModal ref={info} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, marginBottom: DAILY_SCREEN_GAP },
  duration: { paddingHorizontal: 16 },
  row: { paddingVertical: 4, paddingStart: 16 },
});
