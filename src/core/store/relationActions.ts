import { api } from '../api';
import { type Envelope, expectSuccess } from '../http';
import { $toash } from '../notices';
import { write } from '../write';
import { askRelations } from './askRelations';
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
export const addFriendAction = asyncAction(
  'relation/add-friend',
  write((id: number) => api.relation.postAddFriend(id), 'tell'),
);

/** Asks how the learner stands to several others. */
const statusAction = <Row>(
  type: string,
  list: Parameters<typeof askRelations>[0],
  ask: (ids: number[]) => Promise<Envelope<Row[]>>,
  idOf: (row: Row) => number,
) =>
  asyncAction(type, async (ids: number[], { getState }) => {
    if (ids.length === 0) return [];
    const counts = askRelations(list, getState);
    return expectSuccess(await ask(ids)).data.filter((row) => counts(idOf(row)));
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
