import { api } from '@/core/api';
import { EFavoriteStatus } from '@/core/model/enums';
import { session } from '@/core/session/session';
import { fetchModeratorStatusAction } from '@/core/store/relationActions';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';
import { write } from '@/core/write';

const { relation } = api;

/** One thing that a learner can do about a teacher, by id. All places that show the teacher follow. */
function step(send: typeof relation.blockMod, status: EFavoriteStatus) {
  const change = write(send, {
    // Perhaps the app knew the teacher wrong: all places learn how it is.
    find: async (id: number) => (await store.dispatch(fetchModeratorStatusAction([id])).unwrap())[0]?.status === status,
  });
  return async (id: number): Promise<void> => {
    const { number } = session;
    await change(id);
    if (number === session.number) store.dispatch(RelationActions.updateModStatus({ id, status }));
  };
}

export const favourite = step(relation.favoriteMod, EFavoriteStatus.FAVORITE);
export const unfavourite = step(relation.unfavoriteMod, EFavoriteStatus.NONE);
export const block = step(relation.blockMod, EFavoriteStatus.BLOCK);
export const unblock = step(relation.unblockMod, EFavoriteStatus.NONE);
