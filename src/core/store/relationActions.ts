import { api } from '../api';
import { type Envelope, expectSuccess } from '../http';
import { $toash } from '../notices';
import { asyncAction } from './asyncAction';
import { effects } from './middleware';

export const modStatsAction = asyncAction(
  'mod-stats',
  async (id: number) => expectSuccess(await api.relation.moderatorStats(id)).data,
);
export const friendStatsAction = asyncAction(
  'friend-stats',
  async (id: number) => expectSuccess(await api.relation.friendStats(id)).data,
);
export const fetchStatsMe = asyncAction(
  'relation/stats/me',
  async () => expectSuccess(await api.relation.getStats()).data,
);
export const fetchFriendSuggestAction = asyncAction(
  'relation/friend-suggest',
  async () => expectSuccess(await api.relation.getFriendSuggest()).data,
);
export const addFriendAction = asyncAction('relation/add-friend', async (id: number) =>
  expectSuccess(await api.relation.postAddFriend(id)),
);

interface Known {
  relation: Record<'mods' | 'friends', { entities: Record<number, unknown> }>;
}

/** Asks how the learner stands to several others. Whatever has changed since then is newer than the answer. */
const statusAction = <Row>(
  type: string,
  list: keyof Known['relation'],
  ask: (ids: number[]) => Promise<Envelope<Row[]>>,
  idOf: (row: Row) => number,
) =>
  asyncAction(type, async (ids: number[], { getState }) => {
    if (ids.length === 0) return [];
    const known = () => (getState() as Known).relation[list].entities;
    const before = known();
    const { data } = expectSuccess(await ask(ids));
    const now = known();
    return data.filter((row) => now[idOf(row)] === before[idOf(row)]);
  });

export const fetchFriendsStatusAction = statusAction(
  'relation/list-status-friends',
  'friends',
  api.relation.postListenStatusFriend,
  ({ receiver_id }) => receiver_id,
);
export const fetchModeratorStatusAction = statusAction(
  'relation/list-status-moderator',
  'mods',
  api.relation.postStatusModerator,
  ({ moderator_id }) => moderator_id,
);

effects.startListening({
  actionCreator: addFriendAction.fulfilled,
  effect: ({ payload: { data, message } }) => {
    if (data?.receiver_id) $toash.show({ type: 'success', text1: message });
  },
});
