import type { api } from '@/core/api';
import { ApiError, type Envelope, errorCodeOf, expectSuccess, replyTo } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import type { Id } from '@/core/model/Id';
import type { RoomReply } from '@/core/model/roomRecords';
import { write } from '@/core/write';

import type { RoomRequestFields } from './types';

export type RoomApi = typeof api.room;

/**
 * What the learner asks of the service, in an order that it can make sense of: a cancel never overtakes the request that
 * it cancels, and nobody asks for the current room while the last one is still being left.
 */
export class RoomRequests {
  private api: RoomApi;
  /** Changes with the learner. */
  private session: () => unknown;
  private leaveGroupRoom: () => Promise<boolean>;
  private settled: Promise<unknown> = Promise.resolve();
  private rejected: Promise<unknown> = Promise.resolve();

  constructor(api: RoomApi, session: () => unknown, leaveGroupRoom: () => Promise<boolean>) {
    this.api = api;
    this.session = session;
    this.leaveGroupRoom = leaveGroupRoom;
  }

  async request(fields: RoomRequestFields, hashtagId?: Id): Promise<void> {
    const { request, requestHastag } = this.api;
    const send = () =>
      hashtagId === undefined ? request(fields) : requestHastag({ ...fields, topic_hash_tag_id: hashtagId });
    await this.inTurn(write(send, 'tell'));
  }

  cancel(): void {
    void this.inTurn(() => this.api.cancel()).catch(() => undefined);
  }

  /** Its code can be a warning: the lesson is left all the same. */
  leave = (room_id: string): Promise<Envelope<unknown>> =>
    this.inTurn(async () => replyTo(await this.api.leave({ room_id })));

  /** Waits for nobody: the teacher is there. A group room keeps learners from lessons, so it is left for this one. */
  async accept(room_id: string): Promise<RoomReply | undefined> {
    const send = this.whileSignedIn(async () => (await write(this.api.accept, 'tell')({ room_id })).data);
    return send().catch(async (error: unknown) => {
      const isBusy = errorCodeOf(error) === ERROR_CODE.ROOM_USER_BUSY;
      if (!isBusy || !(await this.leaveGroupRoom().catch(() => false))) throw error;
      return send();
    });
  }

  /** The accept was in vain: the room is given back as soon as the service has opened it. */
  undo(accept: Promise<unknown>, room_id: string): void {
    const leave = this.whileSignedIn(() => this.api.leave({ room_id }));
    const undone = accept.then(leave);
    void this.inTurn(() => undone).catch(() => undefined);
  }

  reject = (room_id: string): void => {
    this.rejected = this.api.reject({ room_id }).catch(() => undefined);
  };

  async current(): Promise<Envelope<RoomReply | undefined>> {
    await this.settled;
    return this.whileSignedIn(this.api.current)();
  }

  /** A call that was just declined, or accepted in vain, is not found again. */
  async calling() {
    const ask = this.whileSignedIn(this.api.calling);
    await Promise.all([this.rejected, this.settled]);
    return expectSuccess(await ask()).data;
  }

  private inTurn<T>(send: () => Promise<T>): Promise<T> {
    const sent = this.settled.then(this.whileSignedIn(send));
    this.settled = sent.catch(() => undefined);
    return sent;
  }

  /** What waited for its turn does not go out in the name of the next learner, who gets no late answer either. */
  private whileSignedIn<T>(send: () => Promise<T>): () => Promise<T> {
    const session = this.session();
    const check = () => {
      if (session !== this.session()) throw new ApiError('');
    };
    return async () => {
      check();
      const reply = await send();
      check();
      return reply;
    };
  }
}
