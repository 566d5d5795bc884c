import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { EFavoriteStatus } from '@/core/model/enums';
import { $notifier } from '@/core/notices';
import { session } from '@/core/session/session';
import { fetchModeratorStatusAction } from '@/core/store/relationActions';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';
import { write } from '@/core/write';

const { FAVORITE, NONE } = EFavoriteStatus;

interface Heart {
  /** What the app knew before the first press. */
  before: EFavoriteStatus;
  /** What the service has agreed to last. */
  agreed?: EFavoriteStatus;
  /** One request after the other: they must not overtake each other. */
  requests: Promise<void>;
}

/** Those whose presses are still on their way. */
const hearts = new Map<number, Heart>();
session.onEnd(() => hearts.clear());

const show = (id: number, status: EFavoriteStatus) => store.dispatch(RelationActions.updateModStatus({ id, status }));

/** Shows the new state at once; after the last press it shows what the service made of it. True for a new favourite. */
export function toggleFavourite(id: number): boolean {
  const status = store.getState().relation.mods.entities[id]?.favorite_status ?? NONE;
  const wanted = status === FAVORITE ? NONE : FAVORITE;
  const heart = hearts.get(id) ?? { before: status, requests: Promise.resolve() };
  hearts.set(id, heart);
  show(id, wanted);

  const change = write(wanted === FAVORITE ? api.relation.favoriteMod : api.relation.unfavoriteMod, {
    // What it finds shows nowhere yet: the learner may have pressed again.
    find: async () => expectSuccess(await api.relation.postStatusModerator([id])).data[0]?.status === wanted,
  });
  const request = heart.requests.then(async () => {
    // The session has ended: this press was somebody else's.
    if (hearts.get(id) !== heart) return;
    try {
      await change(id);
      heart.agreed = wanted;
    } catch (error) {
      $notifier.errorMessage(error);
    }
    if (hearts.get(id)?.requests !== request) return;
    hearts.delete(id);
    show(id, heart.agreed ?? heart.before);
    // Perhaps it was refused because the app knew it wrong, or not yet: a teacher can be blocked.
    if (!heart.agreed) void store.dispatch(fetchModeratorStatusAction([id]));
  });
  heart.requests = request;
  return wanted === FAVORITE;
}
