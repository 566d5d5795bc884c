import { accepted, messageOf } from '@/core/http';
import { Latest } from '@/core/Latest';
import type { TeacherToRate } from '@/core/model/afterLessonRecords';
import { ERROR_CODE } from '@/core/model/errorCodes';
import type { Id } from '@/core/model/Id';
import type { RoomReply } from '@/core/model/roomRecords';
import { Newest } from '@/core/Newest';
import { State } from '@/core/State';
import { wait } from '@/core/wait';
import type { LessonPlace } from '@/platform/lessonPlace/types';
import type { Track } from '@/shell/tracking';

import type { CallManager } from '../calls/types';
import type { MediaSession } from '../media/MediaSession';
import { type EventChannel, MQTTTopic } from '../mqtt/types';
import type { PermissionChecks } from '../permissions/types';
import type { PopupOperations } from '../popups/types';
import { type MemberUpdate, withMembers, withNewestMembers } from './members';
import type { RoomRequests } from './RoomRequests';
import type { roomScreens } from './roomScreens';
import type { RoomOperations, RoomRequestFields, RoomSnapshot } from './types';

export interface RoomNeighbours {
  requests: RoomRequests;
  channel: Pick<EventChannel, 'on' | 'subscribe' | 'unsubscribe' | 'manualPushEvent'>;
  media: Pick<MediaSession, 'prepare' | 'onJoin' | 'onLeave' | 'lost'>;
  calls: CallManager;
  popups: Pick<PopupOperations, 'addPopup' | 'syncPopupRoom' | 'checkNeedRateMod' | 'readyToShow' | 'startIfNeed'>;
  permissions: Pick<PermissionChecks, 'checkMicroPermission'>;
  screens: typeof roomScreens;
  place: LessonPlace;
  isSignedIn: () => boolean;
  teacherToRate: (roomId: string) => Promise<TeacherToRate | undefined>;
  showError: (error: unknown) => void;
  track: Track;
}

const FIRST_SYNC_AFTER_MS = 5000;
const RESETS_AFTER_MS = 300;
/** The learner need not wait for longer to be out of a room whose service does not answer. */
const LEAVES_WITHIN_MS = 3000;

const NO_ROOM: RoomSnapshot = { currentState: 'idle', isSynced: false };
const topicsOf = (roomId: string) => [`room/${roomId}/#`, `chat/room/${roomId}/#`];

/**
 * The learner's side of a 1-on-1 room from the request to the end. What the learner wanted last counts: an answer to
 * anything earlier changes nothing here.
 */
export class RoomService implements RoomOperations {
  readonly snapshot = new State<RoomSnapshot>(NO_ROOM);

  private neighbours: RoomNeighbours;
  /** What the learner is waiting for: a search, or a room being accepted. */
  private wish = new Latest();
  private accepting: { roomId: string; accepted: Promise<unknown> } | undefined;
  private syncs = new Latest();
  /** Found by asking. The learner may deal with a call while the answer that names it is on its way. */
  private offers = new Newest();
  private roomId: string | undefined;
  /** The learner has left this room, and the service has not confirmed it. */
  private leftRoomId: string | undefined;
  /** The lesson goes on there, on another device of the learner or in another tab. */
  private elsewhereRoomId: string | undefined;
  /** Accepted here last, even if the answer got lost. */
  private acceptedRoomId: string | undefined;
  private isFirstSync = true;
  /** The service has said whether there is a lesson for this device. Until then, one that is under way is taken up. */
  private hasAnswer = false;
  private hasAskedForCall = false;
  private resetTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(neighbours: RoomNeighbours) {
    this.neighbours = neighbours;
  }

  start(): void {
    const { calls, channel, media, place, popups, screens } = this.neighbours;
    const refresh = () => void this.sync().catch(() => undefined);
    const hear = () => void this.sync(this.isUninvolved).catch(() => undefined);
    const follow = (update: MemberUpdate) => {
      const { room } = this.snapshot.get();
      if (room) this.change({ room: withMembers(room, update) });
    };
    channel.on(MQTTTopic.connected, () => void this.catchUp());
    channel.on(MQTTTopic.roomCalling, ({ id }) => void this.takeOffer(id));
    channel.on(MQTTTopic.roomStarted, hear);
    channel.on(MQTTTopic.updateTopic, hear);
    channel.on(MQTTTopic.memberJoin, follow);
    channel.on(MQTTTopic.audioStatusChanged, follow);
    channel.on(MQTTTopic.roomMemberKicked, ({ moderator }) =>
      popups.addPopup({ id: 'modKicked', roomId: this.roomId ?? '', type: 'modKicked', extraData: moderator }),
    );
    // Once the room's screen stands, it ends the room itself and tells why.
    channel.on(MQTTTopic.roomClosed, ({ id }) => {
      if (id === this.roomId && !screens.isInRoom()) this.prepareForClosed();
    });
    media.lost.listen(({ isElsewhere }) => {
      if (!isElsewhere) return refresh();
      this.elsewhereRoomId = this.roomId;
      this.change({ closedRoomReason: { reason: 'elsewhere', roomId: this.roomId } });
      this.leaveRoom();
    });
    place.inherited.listen(() => {
      this.elsewhereRoomId = undefined;
      // Other news may come before the answer.
      this.hasAnswer = false;
      refresh();
    });
    calls.addListener((event) => {
      if (event === 'accept') this.answer(calls.getWaitingRoomID());
      if (event === 'initialEvents') void this.catchUp();
      if (event === 'ended') this.callEnded();
      if (event === 'hungUp') this.hangUp();
    });
    if (calls.isAnswered) this.answer(calls.getWaitingRoomID());
    setTimeout(() => void this.catchUp(), FIRST_SYNC_AFTER_MS);
  }

  async onRequestJoin(fields: RoomRequestFields, hashtagId?: Id): Promise<void> {
    const { permissions, requests, screens, isSignedIn } = this.neighbours;
    if (this.state !== 'idle' || this.accepting) return;
    const isWanted = this.wish.ask();
    if (!(await permissions.checkMicroPermission())) return;
    if (!isWanted() || this.state !== 'idle' || !isSignedIn()) return;
    this.change({ currentState: 'searching' });
    this.offers.withdraw();
    screens.prepare();
    try {
      await requests.request(fields, hashtagId);
    } catch (error) {
      if (!isWanted()) return;
      this.endSearch();
      throw error;
    }
    // A quick teacher's offer can overtake the reply.
    await screens.showSearch(isWanted);
  }

  onCancelSearch(): void {
    if (this.state === 'searching') this.endSearch();
    else if (this.accepting) this.leaveRoom();
  }

  async onAccept(roomId: string): Promise<void> {
    const { isSignedIn, permissions } = this.neighbours;
    if (this.busyWith() || !isSignedIn()) return;
    // A refused microphone is explained, but the teacher is there and need not wait for it.
    void permissions.checkMicroPermission();
    try {
      await this.accept(roomId);
    } catch (error) {
      await this.recover(roomId, error);
    }
  }

  onReject(roomId: string): void {
    if (this.neighbours.isSignedIn()) this.neighbours.requests.reject(roomId);
    if (this.state === 'calling') this.change({ currentState: 'idle' });
  }

  async onCloseRoom(leave: boolean): Promise<void> {
    const { screens, popups } = this.neighbours;
    const { roomId } = this;
    screens.hideDialog();
    this.change({ isLeaving: true });
    this.leaveRoom();
    if (leave && roomId) await Promise.race([this.tellLeft(roomId), wait(LEAVES_WITHIN_MS)]);
    if (this.state !== 'closed' || this.roomId !== roomId) return;
    if (roomId) void popups.syncPopupRoom(roomId);
    screens.leave();
  }

  prepareForClosed(): void {
    const { roomId } = this;
    if (this.state !== 'joined' || !roomId) return;
    this.leaveRoom();
    void this.neighbours.popups.syncPopupRoom(roomId);
  }

  reset(): void {
    // The screen of the last room may go away when the next one has already begun.
    if (this.state === 'joined' && !this.neighbours.screens.isInRoom()) this.prepareForClosed();
    if (this.state !== 'closed') return;
    clearTimeout(this.resetTimer);
    this.roomId = undefined;
    this.snapshot.set({ ...NO_ROOM, isSynced: this.snapshot.get().isSynced });
    this.neighbours.channel.manualPushEvent(MQTTTopic.uiBlockChanged);
    void this.findCall();
  }

  /** `isOthers`: the lesson that the service names has begun without this device. */
  async sync(isOthers = false): Promise<void> {
    const { calls, place, requests, isSignedIn } = this.neighbours;
    if (!calls.isReady) return;
    if (!isSignedIn()) {
      place.release();
      return this.change({ isSynced: true });
    }
    const isWanted = this.syncs.ask();
    try {
      const reply = await requests.current();
      if (!isWanted()) return;
      const data = accepted(reply);
      const roomId = data?.room?.id;
      const isElsewhere =
        roomId !== undefined && ((isOthers && roomId !== this.acceptedRoomId) || (await place.isElsewhere()));
      if (!isWanted()) return;
      this.hasAnswer = true;
      if (roomId && roomId === this.leftRoomId) void requests.leave(roomId).catch(() => undefined);
      else if (roomId && isElsewhere) this.leaveToOthers(roomId);
      else if (data?.room && roomId !== this.elsewhereRoomId) return this.joinRoom(data);
      else if (reply.error_code === ERROR_CODE.ROOM_RESUME_NOT_FOUND && this.state === 'joined') void this.roomIsGone();
      this.synced();
    } catch (error) {
      if (!isWanted()) return;
      this.synced();
      throw error;
    }
  }

  /** For a device that has been unable to ring: a call may have begun meanwhile. */
  lookForCall = (): void => {
    this.hasAskedForCall = false;
    void this.findCall();
  };

  /** The learner has signed out: nothing of the room stays, and nothing more is said in the learner's name. */
  clear = (): void => {
    this.accepting = undefined;
    this.leaveRoom();
    clearTimeout(this.resetTimer);
    this.roomId = this.leftRoomId = this.elsewhereRoomId = this.acceptedRoomId = undefined;
    this.isFirstSync = true;
    this.hasAnswer = this.hasAskedForCall = false;
    this.snapshot.set(NO_ROOM);
    this.neighbours.screens.leave();
  };

  private get state() {
    return this.snapshot.get().currentState;
  }

  private change(change: Partial<RoomSnapshot>): void {
    this.snapshot.set({ ...this.snapshot.get(), ...change });
  }

  /**
   * All of the learner's devices hear that a lesson begins, some only when their network is back. It belongs to the one on
   * which it was accepted.
   */
  private get isUninvolved(): boolean {
    return this.hasAnswer && !this.accepting && (this.state === 'idle' || this.state === 'calling');
  }

  /** The room that leaves no place for another one. */
  private busyWith(): string | undefined {
    return this.accepting?.roomId ?? (this.state === 'joined' ? this.roomId : undefined);
  }

  private async accept(roomId: string): Promise<void> {
    const { media, place, requests, screens } = this.neighbours;
    const isWanted = this.wish.ask();
    this.offers.withdraw();
    screens.prepare();
    place.take();
    const accepted = requests.accept(roomId);
    this.accepting = { roomId, accepted };
    this.acceptedRoomId = roomId;
    if (this.leftRoomId === roomId) this.leftRoomId = undefined;
    this.elsewhereRoomId = undefined;
    media.prepare();
    try {
      const reply = await accepted;
      if (!isWanted()) return;
      this.accepting = undefined;
      if (reply?.room) return this.joinRoom(reply);
      this.leaveChannels();
      if (this.state === 'calling') this.change({ currentState: 'idle' });
    } catch (error) {
      if (!isWanted()) return;
      this.accepting = undefined;
      throw error;
    }
  }

  private async takeOffer(roomId: string): Promise<void> {
    if (this.state !== 'searching' || this.accepting) return;
    try {
      await this.accept(roomId);
    } catch (error) {
      this.endSearch();
      this.neighbours.showError(error);
    }
  }

  /** The accept may have come through all the same: the service knows. */
  private async recover(roomId: string, error: unknown): Promise<void> {
    const { showError, track } = this.neighbours;
    const { state } = this;
    // The teacher may still wait, and is then heard again.
    this.hasAskedForCall = false;
    const isWanted = this.wish.ask();
    const isKnown = await this.sync().then(
      () => true,
      () => false,
    );
    if (!isWanted()) return;
    // A search goes on beside the call that came to nothing.
    if (this.state === 'searching') this.leaveChannels();
    else this.leaveRoom();
    showError(error);
    if (isKnown) return;
    track('ACCEPT_ERROR', { room_id: roomId, state, error: messageOf(error) });
    throw error;
  }

  /** The learner is in the lesson in another tab or on another device, and must not lose it to this one. */
  private leaveToOthers(roomId: string): void {
    const { calls } = this.neighbours;
    this.elsewhereRoomId = roomId;
    calls.didJoinRoom(roomId);
    calls.endAllCall();
    if (this.state === 'calling') this.change({ currentState: 'idle' });
  }

  private answer(roomId: string | undefined): void {
    const { calls } = this.neighbours;
    const busyWith = this.busyWith();
    if (roomId && !busyWith) return void this.onAccept(roomId).catch(() => undefined);
    calls.endAllCall();
    // The other teacher need not wait.
    if (roomId && roomId !== busyWith) this.onReject(roomId);
  }

  private callEnded(): void {
    this.offers.withdraw();
    if (this.state === 'calling') this.change({ currentState: 'idle' });
  }

  /** As if the learner had left by the room's own button. */
  private hangUp(): void {
    if (this.state === 'joined') void this.onCloseRoom(true);
    else this.onCancelSearch();
  }

  private catchUp = async (): Promise<void> => {
    await this.sync(this.isUninvolved).catch(() => undefined);
    await this.findCall();
  };

  /** A call may have begun before this device could hear of it. */
  private async findCall(): Promise<void> {
    const { calls, requests, isSignedIn } = this.neighbours;
    if (this.hasAskedForCall || !calls.isReady || !isSignedIn() || this.busyWith()) return;
    const isCurrent = this.offers.ask();
    const offer = await requests.calling().catch(() => null);
    // Nobody could hear it, or it comes too late: the question is put again.
    if (offer === null || this.state === 'closed' || !isCurrent()) return;
    this.hasAskedForCall = true;
    if (!offer?.id) return;
    if (this.state === 'searching') return this.takeOffer(offer.id);
    if (this.state !== 'idle' || this.accepting) return;
    this.change({ currentState: 'calling' });
    calls.makeIncommingCall(offer);
  }

  private joinRoom({ room, content, credential }: RoomReply): void {
    const { calls, channel, media, place, requests, screens } = this.neighbours;
    const { currentState, room: known } = this.snapshot.get();
    this.wish.withdraw();
    this.syncs.withdraw();
    clearTimeout(this.resetTimer);
    if (this.accepting && this.accepting.roomId !== room.id)
      requests.undo(this.accepting.accepted, this.accepting.roomId);
    this.accepting = undefined;
    if (currentState === 'joined' && this.roomId !== room.id) this.leaveChannels();
    this.roomId = room.id;
    place.take();
    const own = room.members.find(({ id }) => id === credential?.member_id);
    if (credential) void media.onJoin(credential, own?.restricted_talking);
    for (const topic of topicsOf(room.id)) channel.subscribe(topic);
    this.change({
      currentState: 'joined',
      room: withNewestMembers(room, known),
      slideURL: content?.embed,
      credential,
      closedRoomReason: undefined,
      isLeaving: false,
    });
    calls.didJoinRoom(room.id);
    if (currentState === 'closed' && screens.isInRoom()) screens.replaceRoom();
    else void screens.showRoom(() => this.state === 'joined');
    this.synced();
  }

  /** The service has been asked once: popups may come, unless there is a room. */
  private synced(): void {
    const { place, popups } = this.neighbours;
    // Held without a lesson, the place would only keep other tabs from theirs.
    if (!this.busyWith()) place.release();
    this.change({ isSynced: true });
    if (this.isFirstSync && this.state !== 'joined') {
      popups.readyToShow();
      popups.startIfNeed();
    }
    this.isFirstSync = false;
  }

  private endSearch(): void {
    // Also after a refused request: the service may have taken it without our hearing so.
    this.neighbours.requests.cancel();
    this.leaveRoom();
  }

  /** Leaves at once and withdraws all that is under way. */
  private leaveRoom(): void {
    const { requests, screens } = this.neighbours;
    this.wish.withdraw();
    this.syncs.withdraw();
    if (this.accepting) requests.undo(this.accepting.accepted, this.accepting.roomId);
    this.accepting = undefined;
    // Also when the room is closed: a call answered since then has opened the microphone.
    this.leaveChannels();
    if (this.state === 'closed') return;
    this.change({ currentState: 'closed' });
    clearTimeout(this.resetTimer);
    // The room's screen resets when it goes away.
    if (screens.isInRoom()) return;
    screens.hideSearch();
    this.resetTimer = setTimeout(() => this.reset(), RESETS_AFTER_MS);
  }

  /** Events, voice and an answered call end; the screens stay. */
  private leaveChannels(): void {
    const { calls, channel, media, place } = this.neighbours;
    place.release();
    if (this.roomId) for (const topic of topicsOf(this.roomId)) channel.unsubscribe(topic);
    media.onLeave();
    calls.endAllCall();
  }

  private async tellLeft(roomId: string): Promise<void> {
    const { popups, requests } = this.neighbours;
    this.leftRoomId = roomId;
    try {
      const { error_code, message = '' } = await requests.leave(roomId);
      // Should the service name the room again, the learner has gone back to it on another device.
      if (this.leftRoomId === roomId) {
        this.leftRoomId = undefined;
        this.elsewhereRoomId = roomId;
      }
      if (error_code === ERROR_CODE.ROOM_SPAM_WARNING || error_code === ERROR_CODE.ROOM_SPAM_BLOCKED) {
        popups.addPopup({ id: `leaveRoomWarning${roomId}`, roomId, type: 'leaveRoomWarning', extraData: message });
      }
      popups.addPopup({ id: `leaveRoomTracking${roomId}`, roomId, type: 'leaveRoomTracking', extraData: message });
      void popups.checkNeedRateMod(roomId);
    } catch (error) {
      console.warn('[ROOM PROVIDER] leave', error);
    }
  }

  private async roomIsGone(): Promise<void> {
    const { roomId } = this;
    this.prepareForClosed();
    if (!roomId) return;
    const info = await this.neighbours.teacherToRate(roomId).catch(() => undefined);
    if (this.state !== 'closed' || this.roomId !== roomId) return;
    this.change({ closedRoomReason: { reason: ERROR_CODE.ROOM_RESUME_NOT_FOUND, roomId, info } });
  }
}
