import { StyleSheet } from 'react-native';

import { ModInfoModal, useModInfoRef } from '@/booking';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { useFetchListSuggestMod } from '@/core/queries/dailyQueries';
import { useAppConfiguration } from '@/core/store/accessors';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { CardRow } from '../../tab/rows/CardRow';
import { useTabReload } from '../../tab/rows/useTabReload';
import { Instruction } from './Instruction';
import { SuggestedTeacher } from './SuggestedTeacher';
import { useFavouritesOf } from './useFavouritesOf';

const SIZE = { width: 124, height: 132 };

const keyOf = ({ moderator_id }: ModeratorSuggestion) => String(moderator_id);

/** What a lesson is, and with whom it could be. */
export function DailyListSuggestMod() {
  const { data, isPending, refetch } = useFetchListSuggestMod();
  const { ROOM_DURATION_MINUTES } = useAppConfiguration();
  const info = useModInfoRef();
  useTabReload(refetch);
  useFavouritesOf(data?.data);

  const teacher = ({ item }: { item: ModeratorSuggestion }) => (
    <SuggestedTeacher mod={item} onOpen={() => info.current?.onShow(item.moderator_info)} />
  );
  return (
    <>
      <CardRow
        title={{ tx: 'daily.dailyTopic' }}
        size={SIZE}
        isLoading={isPending}
        data={data?.data ?? []}
        keyExtractor={keyOf}
        renderItem={teacher}
      >
        <Instruction />
        <I18Text
          tx="daily.talkDurationMinute"
          txOptions={{ minute: ROOM_DURATION_MINUTES || 4 }}
          color={COLOR.gray[700]}
          style={styles.duration}
        />
      </CardRow>
      <ModInfoModal ref={info} />
    </>
  );
}

const styles = StyleSheet.create({
  duration: { paddingHorizontal: 16, paddingVertical: 4 },
});
