import { ModInfoModal, useModInfoRef } from '@/booking';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { useFetchListSuggestMod } from '@/core/queries/dailyQueries';

import { useDaily } from '../feed';
import { CardRow } from '../rows/CardRow';
import { useTabReload } from '../rows/useTabReload';
import { DailyModeratorView } from './DailyModeratorView';

const SIZE = { width: 223, height: 186 };

const keyOf = ({ moderator_id }: ModeratorSuggestion) => String(moderator_id);

/** The teachers whom learners rate highest. */
export function DailyListSuggestMod() {
  const { isFetching } = useDaily();
  const { data, isPending, refetch } = useFetchListSuggestMod();
  const info = useModInfoRef();
  useTabReload(refetch);

  const card = ({ item }: { item: ModeratorSuggestion }) => (
    <DailyModeratorView mod={item} onOpen={() => info.current?.onShow(item.moderator_info)} />
  );
  return (
    <>
      <CardRow
        title={{ tx: 'daily.topTeacher' }}
        size={SIZE}
        isLoading={isFetching || isPending}
        data={data?.data ?? []}
        keyExtractor={keyOf}
        renderItem={card}
      />
      <ModInfoModal ref={info} />
    </>
  );
}
