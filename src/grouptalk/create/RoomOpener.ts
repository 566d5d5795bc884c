import type { NewCommunityRoom } from '@/core/api/groupTalk';
import { sendOnce } from '@/core/sendOnce';

import type { JoinOutcome } from '../entrance/entrance';

export interface CreatedRoom {
  id: string;
  /** What the service said about it. */
  message?: string;
}

interface Neighbours {
  create: (room: NewCommunityRoom) => Promise<CreatedRoom>;
  /** A room of the learner's own that is just as wanted. */
  find: (room: NewCommunityRoom) => Promise<CreatedRoom | undefined>;
  join: (id: string) => Promise<JoinOutcome>;
  hasEnded: (id: string) => Promise<boolean>;
}

/** Opens the learner's rooms. Whatever fails on the way, another try leaves no second room behind. */
export class RoomOpener {
  /** Created, but not entered yet. */
  private waiting?: { content: string; id: string };
  private neighbours: Neighbours;
  readonly create: (room: NewCommunityRoom) => Promise<CreatedRoom>;

  constructor(neighbours: Neighbours) {
    this.neighbours = neighbours;
    this.create = sendOnce(neighbours.create, neighbours.find);
  }

  /** True once the learner is inside. `isWanted`: whether they still want to be, now that there is a room. */
  async enter(room: NewCommunityRoom, isWanted: () => boolean): Promise<boolean> {
    const content = JSON.stringify(room);
    const { id } = this.waiting?.content === content ? this.waiting : await this.create(room);
    this.waiting = { content, id };
    if (!isWanted()) return false;
    const outcome = await this.neighbours.join(id);
    // If it has ended meanwhile, there has to be another one.
    const isOver = outcome !== 'joined' && outcome !== 'lost' && (await this.neighbours.hasEnded(id));
    if (outcome === 'joined' || isOver) this.waiting = undefined;
    return outcome === 'joined';
  }
}
