/*
 * Wraps a page request so that the relations in its answer also reach the store, while the page
 * itself is returned unchanged.
 */
import { expectSuccess } from '@/core/http';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import type { Ask } from '@/core/paging/readPages';
import { askRelations } from '@/core/store/askRelations';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';

/** Each page tells how the learner stands to its teachers. */
export const withRelations =
  (ask: Ask<ModeratorSuggestion>): Ask<ModeratorSuggestion> =>
  async (next) => {
    // Taken before the request goes out: asked for only after the answer, it couldn't notice what
    // happened in between.
    const counts = askRelations('mods', store.getState);
    const page = expectSuccess(await ask(next));
    for (const { moderator_id: id, status } of page.data ?? []) {
      if (counts(id)) store.dispatch(RelationActions.updateModStatus({ id, status }));
    }
    // A page without `data` writes nothing and is still passed on.
    return page;
  };
