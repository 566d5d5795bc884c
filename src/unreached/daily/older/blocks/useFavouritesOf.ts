import { useEffect } from 'react';

import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { RelationActions } from '@/core/store/relationSlice';
import { useAppDispatch } from '@/core/store/store';

/** A list of suggested teachers says which are favourites: their hearts follow it. */
export function useFavouritesOf(teachers?: readonly ModeratorSuggestion[]): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    for (const { moderator_id: id, status } of teachers ?? []) {
      dispatch(RelationActions.updateModStatus({ id, status }));
    }
  }, [teachers, dispatch]);
}
