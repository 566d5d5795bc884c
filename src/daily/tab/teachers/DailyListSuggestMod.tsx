import { useCallback } from 'react';

import { ModInfoModal, useModInfoRef } from '@/booking';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { useFetchListSuggestMod } from '@/core/queries/dailyQueries';

import { CardRow } from '../rows/CardRow';
import { useTabReload } from '../rows/useTabReload';
import { useDaily } from '../feed';
import { DailyModeratorView } from './DailyModeratorView';

const COUNT = 10;
const SIZE = { width: 223, height: 186 };

const keyOf = ({ moderator_id }: ModeratorSuggestion) => String(moderator_id);

/** The teachers whom learners rate highest. */
export function DailyListSuggestMod() {
  const { isFetching } = useDaily();
  const { data, isPending, refetch } = useFetchListSuggestMod(COUNT);
  const info = useModInfoRef();
  useTabReload(refetch);

  const card = useCallback(
    ({ item }: { item: ModeratorSuggestion }) => (
      <DailyModeratorView mod={item} onOpen={(mod) => info.current?.onShow(mod)} />
    ),
    [info],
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
