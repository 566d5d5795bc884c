import { api } from '../api';
import { expectSuccess } from '../http';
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
export const fetchFriendsStatusAction = asyncAction('relation/list-status-friends', async (ids: number[]) =>
  ids.length > 0 ? expectSuccess(await api.relation.postListenStatusFriend(ids)).data : undefined,
);
export const fetchModeratorStatusAction = asyncAction('relation/list-status-moderator', async (ids: number[]) =>
  ids.length > 0 ? expectSuccess(await api.relation.postStatusModerator(ids)).data : undefined,
);

effects.startListening({
  actionCreator: addFriendAction.fulfilled,
  effect: ({ payload: { data, message } }) => {
    if (data?.receiver_id) $toash.show({ type: 'success', text1: message });
  },
});
