import { api } from '@/core/api';
import { isRefusal } from '@/core/http';
import { session } from '@/core/session/session';
import { untilAnswered } from '@/core/untilAnswered';
import { load, save, StorageKey } from '@/platform/storage';

interface Farewell {
  community_room_id: string;
  end_room: boolean;
}

const pending = (): Farewell[] => load<Farewell[]>(StorageKey.LEFT_GROUP_ROOMS) ?? [];

const others = (roomId: string) => pending().filter(({ community_room_id }) => community_room_id !== roomId);

function forget(roomId: string): void {
  if (pending().length > 0) save(StorageKey.LEFT_GROUP_ROOMS, others(roomId));
}

async function sayAll(): Promise<void> {
  // One may be added meanwhile.
  for (let [next] = pending(); next; [next] = pending()) {
    await api.groupTalk.leaveCommunityRoom(next).catch((error: unknown) => {
      // "There is no such room" is an answer, too.
      if (!isRefusal(error)) throw error;
    });
    forget(next.community_room_id);
  }
}

let onItsWay: Promise<void> | undefined;
const say = () => (onItsWay ??= sayAll().finally(() => (onItsWay = undefined)));

let stop: (() => void) | undefined;
session.onEnd(() => stop?.());

/**
 * The group rooms that the learner has left while the service still counts them in: as long as it does, it refuses them
 * every lesson. They are kept on the device, so that the next start goes on with them.
 */
export const farewells = {
  isPending: (): boolean => pending().length > 0,

  add: (community_room_id: string, end_room = false): void =>
    save(StorageKey.LEFT_GROUP_ROOMS, [...others(community_room_id), { community_room_id, end_room }]),

  forget,

  /** Tells the service as soon as it can be reached. */
  send(): void {
    stop?.();
    if (farewells.isPending()) stop = untilAnswered(say, { isUrgent: true });
  },

  /** Before the learner enters a room: a farewell that arrives later could take them out of it again. */
  async settle(): Promise<void> {
    stop?.();
    await say().catch(() => undefined);
  },
};
