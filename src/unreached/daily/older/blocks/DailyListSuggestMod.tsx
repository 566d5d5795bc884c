import { StyleSheet } from 'react-native';

import { useFetchListSuggestMod } from '@/core/queries/dailyQueries';
import { useAppConfiguration } from '@/core/store/accessors';
import { useTabReload } from '@/daily/tab/rows/useTabReload';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { Instruction } from './Instruction';
import { SuggestedTeachers } from './SuggestedTeachers';
import { useFavouritesOf } from './useFavouritesOf';

/** What a lesson is, and with whom it could be. */
export function DailyListSuggestMod() {
  const { data, isPending, refetch } = useFetchListSuggestMod();
  const { ROOM_DURATION_MINUTES } = useAppConfiguration();
  useTabReload(refetch);
  useFavouritesOf(data?.data);
  return (
    <SuggestedTeachers title={{ tx: 'daily.dailyTopic' }} teachers={data?.data ?? []} isLoading={isPending}>
      <Instruction />
      <I18Text
        tx="daily.talkDurationMinute"
        txOptions={{ minute: ROOM_DURATION_MINUTES || 4 }}
        color={COLOR.gray[700]}
        style={styles.duration}
      />
    </SuggestedTeachers>
  );
}

const styles = StyleSheet.create({
  duration: { paddingHorizontal: 16, paddingVertical: 4 },
});
