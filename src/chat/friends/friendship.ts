import { api } from '@/core/api';
import { expectSuccess, type Sent, type Success } from '@/core/http';
import { EFriendStatus } from '@/core/model/enums';
import type { FriendRow, FriendStats } from '@/core/model/socialRecords';
import { $notifier } from '@/core/notices';
import type { Ask } from '@/core/paging/readPages';
import { session } from '@/core/session/session';
import { askRelations } from '@/core/store/askRelations';
import { fetchFriendsStatusAction, fetchStatsMe } from '@/core/store/relationActions';
import { RelationActions } from '@/core/store/relationSlice';
import { store } from '@/core/store/store';
import { write } from '@/core/write';

const { relation } = api;

const update = (id: number, status: EFriendStatus) =>
  store.dispatch(RelationActions.updateFriendStatus({ id, status }));

/**
 * One thing that a learner can do about another one, by id, and how the two may stand afterwards. All places that show
 * that one follow when the service has agreed, and so do the learner's counts; a refusal itself changes nothing: it
 * can't undo what has happened meanwhile.
 */
function step(send: (id: number) => Promise<Sent<unknown>>, outcomes: readonly EFriendStatus[], isTold = false) {
  const change = write(send, {
    // The other one may have been quicker: then the buttons are out of date, and follow.
    async find(id) {
      const [found] = await store.dispatch(fetchFriendsStatusAction([id])).unwrap();
      return found && outcomes.includes(found.status) && found;
    },
  });
  return async (id: number): Promise<void> => {
    const { number } = session;
    const { data, message } = await change(id);
    if (number !== session.number) return;
    const told = (data as { status?: unknown } | undefined)?.status;
    update(id, outcomes.find((status) => status === told) ?? outcomes[0]!);
    void store.dispatch(fetchStatsMe());
    if (isTold && message) $notifier.success(message);
  };
}

const { PENDING, FRIEND, DECLINE, NONE } = EFriendStatus;

/** Somebody who has asked the same meanwhile is a friend at once. */
export const addFriend = step(relation.postAddFriend, [PENDING, FRIEND], true);
export const cancelRequest = step(relation.postFriendCancel, [NONE], true);
export const acceptRequest = step(relation.postFriendAccept, [FRIEND]);
export const declineRequest = step(relation.postFriendDecline, [DECLINE]);
export const unfriend = step(relation.postUnFriend, [NONE]);

/** Takes over how the service says the two stand, unless that has changed since it was asked. */
export async function followService(id: number, ask: () => Promise<FriendStats | undefined>): Promise<void> {
  const counts = askRelations('friends', store.getState);
  const stats = await ask();
  if (stats && counts(id)) update(id, stats.status);
}

/** The same for a list of people. */
export const followList =
  (ask: Ask<FriendRow>) =>
  async (next?: string): Promise<Success<FriendRow[]>> => {
    const counts = askRelations('friends', store.getState);
    const reply = expectSuccess(await ask(next));
    const { entities } = store.getState().relation.friends;
    for (const { id, status } of reply.data ?? []) {
      // Rows that are right already needn't be drawn again.
      if (counts(id) && entities[id]?.status !== status) update(id, status);
    }
    return reply;
  };
