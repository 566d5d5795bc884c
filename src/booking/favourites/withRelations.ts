import { expectSuccess } from '@/core/http';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import type { Ask } from '@/core/paging/readPages';
import { session } from '@/core/session/session';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';

const relations = () => store.getState().relation.mods.entities;

/** Each page tells how the learner stands to its teachers. What has changed since it was asked for is newer. */
export const withRelations =
  (ask: Ask<ModeratorSuggestion>): Ask<ModeratorSuggestion> =>
  async (next) => {
    const { number } = session;
    const before = relations();
    const page = expectSuccess(await ask(next));
    if (number !== session.number) return page;
    const now = relations();
    for (const { moderator_id: id, status } of page.data ?? []) {
      if (now[id] === before[id]) store.dispatch(RelationActions.updateModStatus({ id, status }));
    }
    return page;
  };
