import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { EFavoriteStatus } from '@/core/model/enums';
import { $notifier } from '@/core/notices';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';

/** Shows the new state at once and takes it back when the service refuses. Tells whether this made a favourite. */
export function toggleFavourite(moderator_id: number): boolean {
  const { dispatch, getState } = store;
  const before = getState().relation.mods.entities[moderator_id] ?? {
    moderator_id,
    user_favorite_count: 0,
    favorite_status: EFavoriteStatus.NONE,
  };
  const isFavourite = before.favorite_status !== EFavoriteStatus.FAVORITE;
  const favorite_status = isFavourite ? EFavoriteStatus.FAVORITE : EFavoriteStatus.NONE;
  dispatch(RelationActions.updateModStats({ ...before, favorite_status }));

  const send = isFavourite ? api.relation.favoriteMod : api.relation.unfavoriteMod;
  send(moderator_id)
    .then(expectSuccess)
    .catch((error: unknown) => {
      dispatch(RelationActions.updateModStats(before));
      $notifier.errorMessage(error);
    });
  return isFavourite;
}
