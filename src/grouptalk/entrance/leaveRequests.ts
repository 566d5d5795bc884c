import { api } from '@/core/api';
import { isRefusal } from '@/core/http';
import { session } from '@/core/session/session';
import { untilAnswered } from '@/core/untilAnswered';
import { load, save, StorageKey } from '@/platform/storage';

interface LeaveRequest {
  community_room_id: string;
  /** The host ends the room for everybody. */
  end_room: boolean;
}

const pending = (): LeaveRequest[] => load<LeaveRequest[]>(StorageKey.LEFT_GROUP_ROOMS) ?? [];

const others = (roomId: string) => pending().filter(({ community_room_id }) => community_room_id !== roomId);

function forget(roomId: string): void {
  if (pending().length > 0) save(StorageKey.LEFT_GROUP_ROOMS, others(roomId));
}

async function sendAll(): Promise<void> {
  // The list is read anew each time: another room may be left meanwhile.
  for (let [next] = pending(); next; [next] = pending()) {
    await api.groupTalk.leaveCommunityRoom(next).catch((error: unknown) => {
      // A refusal is an answer, too: the learner is not in that room.
      if (!isRefusal(error)) throw error;
    });
    forget(next.community_room_id);
  }
}

let sending: Promise<void> | undefined;
const sendOnce = () => (sending ??= sendAll().finally(() => (sending = undefined)));

let stopRetrying: (() => void) | undefined;
session.onEnd(() => stopRetrying?.());

/**
 * Rooms that the learner has left, though the service may not know it yet. As long as it counts the learner in, it
 * refuses every lesson. The requests are kept on the device, so that the next start can send them.
 */
export const leaveRequests = {
  isPending: (): boolean => pending().length > 0,

  add: (community_room_id: string, end_room = false): void =>
    save(StorageKey.LEFT_GROUP_ROOMS, [...others(community_room_id), { community_room_id, end_room }]),

  forget,

  /** Sends them now, and again until the service has answered. */
  send(): void {
    stopRetrying?.();
    if (leaveRequests.isPending()) stopRetrying = untilAnswered(sendOnce, { isUrgent: true });
  },

  /** Sends them before the learner enters a room: one that arrives later could take them out of it again. */
  async settle(): Promise<void> {
    stopRetrying?.();
    await sendOnce().catch(() => undefined);
  },
};
