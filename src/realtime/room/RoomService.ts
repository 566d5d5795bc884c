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
import type { Ending, RoomOperations, RoomRequestFields, RoomSnapshot, RoomState } from './types';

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
 * The learner's side of a 1-on-1 lesson. The methods stand in the order of this table. What isn't in it changes nothing,
 * nor does a late answer to what the learner wanted before. While "accepting" the snapshot stays as it was.
 *
 *   in          when                                        method              then
 *
 *   idle        the learner asks for a lesson               onRequestJoin       searching
 *               a call is found that has not rung here      findCall            calling
 *   searching   a teacher is there                          takeOffer           accepting, in each tab that searches
 *               the learner cancels                         onCancelSearch      closed, and the service is told
 *   calling     declined, missed or taken elsewhere         stopRinging         idle
 *   not joined  the learner takes a call or booked lesson   onAccept            accepting
 *   accepting   the room opens                              accept              joined
 *               it is gone, as after a cancel elsewhere     takeOffer, recover  closed, with a message
 *               the learner cancels                         onCancelSearch      closed; the room is left, for all tabs
 *   joined      the learner leaves                          onCloseRoom         closed, and the service is told
 *               the service has ended the lesson            prepareForClosed    closed
 *               joined in another tab or on another device  giveWay             closed; the lesson goes on there
 *   closed      the room's screen is gone                   reset               idle
 *   any         the service names a lesson                  sync                joined, unless it was left here
 *               it was accepted in another tab or device    leaveToOthers       its call falls silent here
 *               the tab with the lesson is gone             inherit             joined
 *               the learner signs out                       clear               idle
 */
export class RoomService implements RoomOperations {
  readonly snapshot = new State<RoomSnapshot>(NO_ROOM);

  private neighbours: RoomNeighbours;
  /** What the learner is waiting for: a search, or a room being accepted. */
  private wish = new Latest();
  /** The state stays as it was until this room opens. */
  private accepting: { roomId: string; accepted: Promise<unknown> } | undefined;
  private syncs = new Latest();
  /** Found by asking. The learner may deal with a call while the answer that names it is on its way. */
  private offers = new Newest();
  private hasAskedForCall = false;
  /** The service has said whether there is a lesson for this device. Until then, one that is under way is taken up. */
  private hasAnswer = false;
  /** Accepted here last, even if the answer got lost. */
  private acceptedRoomId: string | undefined;
  /** The learner has left this room, and the service has not confirmed it. */
  private leftRoomId: string | undefined;
  /** The lesson goes on there, in another tab or on another device. */
  private elsewhereRoomId: string | undefined;
  private resetTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(neighbours: RoomNeighbours) {
    this.neighbours = neighbours;
  }

  start(): void {
    const { calls, channel, media, place, popups, screens } = this.neighbours;
    const hear = () => void this.hear();
    const catchUp = () => void this.hear().then(() => this.findCall());
    const follow = (update: MemberUpdate) => {
      const now = this.snapshot.get();
      if (now.room) this.become({ ...now, room: withMembers(now.room, update) });
    };
    channel.on(MQTTTopic.connected, catchUp);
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
    media.lost.listen(({ isElsewhere }) => (isElsewhere ? this.giveWay() : hear()));
    place.inherited.listen(() => this.inherit());
    calls.addListener((event) => {
      if (event === 'accept') this.answer(calls.getWaitingRoomID());
      if (event === 'initialEvents') catchUp();
      if (event === 'ended') this.stopRinging();
      if (event === 'hungUp') this.hangUp();
    });
    if (calls.isAnswered) this.answer(calls.getWaitingRoomID());
    setTimeout(catchUp, FIRST_SYNC_AFTER_MS);
  }

  async onRequestJoin(fields: RoomRequestFields, hashtagId?: Id): Promise<void> {
    const { permissions, requests, screens, isSignedIn } = this.neighbours;
    if (this.state !== 'idle' || this.accepting) return;
    const isWanted = this.wish.ask();
    if (!(await permissions.checkMicroPermission())) return;
    if (!isWanted() || this.state !== 'idle' || !isSignedIn()) return;
    this.become({ currentState: 'searching' });
    this.offers.withdraw();
    screens.prepare();
    try {
      await requests.request(fields, hashtagId);
    } catch (error) {
      if (!isWanted()) return;
      this.onCancelSearch();
      throw error;
    }
    // A quick teacher's offer can overtake the reply.
    await screens.showSearch(isWanted);
  }

  /** For a device that has been unable to ring: a call may have begun meanwhile. */
  lookForCall = (): void => {
    this.hasAskedForCall = false;
    void this.findCall();
  };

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
    this.become({ currentState: 'calling' });
    calls.makeIncommingCall(offer);
  }

  private async takeOffer(roomId: string): Promise<void> {
    if (this.state !== 'searching' || this.accepting) return;
    await this.accept(roomId).catch(async (error: unknown) => {
      // As in `recover`, it may have come through all the same.
      const isWanted = this.wish.ask();
      await this.sync().catch(() => undefined);
      if (!isWanted()) return;
      this.onCancelSearch();
      this.neighbours.showError(error);
    });
  }

  onCancelSearch(): void {
    // Also after a refused request: the service may have taken it without our hearing so.
    if (this.state === 'searching') this.neighbours.requests.cancel();
    else if (!this.accepting) return;
    this.leaveRoom();
  }

  onReject(roomId: string): void {
    if (this.neighbours.isSignedIn()) this.neighbours.requests.reject(roomId);
    this.stopRinging();
  }

  /** An answer that still names this call comes too late. */
  private stopRinging(): void {
    this.offers.withdraw();
    if (this.state === 'calling') this.become({ currentState: 'idle' });
  }

  private answer(roomId: string | undefined): void {
    const busyWith = this.busyWith();
    if (roomId && !busyWith) return void this.onAccept(roomId).catch(() => undefined);
    this.neighbours.calls.endAllCall();
    // The other teacher need not wait.
    if (roomId && roomId !== busyWith) this.onReject(roomId);
  }

  async onAccept(roomId: string): Promise<void> {
    const { isSignedIn, permissions } = this.neighbours;
    if (this.busyWith() || !isSignedIn()) return;
    // A refused microphone is explained, but the teacher is there and need not wait for it.
    void permissions.checkMicroPermission();
    await this.accept(roomId).catch((error: unknown) => this.recover(roomId, error));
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
    const [answer] = await Promise.allSettled([accepted]);
    if (!isWanted()) return;
    this.accepting = undefined;
    if (answer.status === 'rejected') throw answer.reason;
    if (answer.value?.room) return this.joinRoom(answer.value);
    this.leaveChannels();
    this.stopRinging();
  }

  /** The accept may have come through all the same: the service knows. */
  private async recover(roomId: string, error: unknown): Promise<void> {
    const { showError, track } = this.neighbours;
    const { state } = this;
    // The teacher may still wait, and is then heard again.
    this.hasAskedForCall = false;
    const isWanted = this.wish.ask();
    const [answer] = await Promise.allSettled([this.sync()]);
    if (!isWanted()) return;
    // A search goes on beside the call that came to nothing.
    if (this.state === 'searching') this.leaveChannels();
    else this.leaveRoom();
    showError(error);
    if (answer.status === 'fulfilled') return;
    track('ACCEPT_ERROR', { room_id: roomId, state, error: messageOf(error) });
    throw error;
  }

  private joinRoom({ room, content, credential }: RoomReply): void {
    const { calls, channel, media, place, screens } = this.neighbours;
    const { currentState, room: known } = this.snapshot.get();
    this.withdraw(room.id);
    clearTimeout(this.resetTimer);
    if (currentState === 'joined' && known.id !== room.id) this.leaveChannels();
    place.take();
    const own = room.members.find(({ id }) => id === credential?.member_id);
    if (credential) void media.onJoin(credential, own?.restricted_talking);
    for (const topic of topicsOf(room.id)) channel.subscribe(topic);
    const slideURL = content?.embed;
    this.become({ currentState: 'joined', room: withNewestMembers(room, known), slideURL, credential });
    calls.didJoinRoom(room.id);
    if (currentState === 'closed' && screens.isInRoom()) screens.replaceRoom();
    else void screens.showRoom(() => this.state === 'joined');
    this.synced();
  }

  /** As if the learner had left by the room's own button. */
  private hangUp(): void {
    if (this.state === 'joined') void this.onCloseRoom(true);
    else this.onCancelSearch();
  }

  async onCloseRoom(leave: boolean): Promise<void> {
    const { screens, popups } = this.neighbours;
    const { roomId } = this;
    screens.hideDialog();
    this.leaveRoom({ isLeaving: true });
    if (leave && roomId) await Promise.race([this.tellLeft(roomId), wait(LEAVES_WITHIN_MS)]);
    if (this.state !== 'closed' || this.roomId !== roomId) return;
    if (roomId) void popups.syncPopupRoom(roomId);
    screens.leave();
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

  prepareForClosed(): void {
    const now = this.snapshot.get();
    if (now.currentState !== 'joined') return;
    this.leaveRoom();
    void this.neighbours.popups.syncPopupRoom(now.room.id);
  }

  private async roomIsGone(): Promise<void> {
    const { currentState, room } = this.snapshot.get();
    if (currentState !== 'joined') return;
    this.prepareForClosed();
    const info = await this.neighbours.teacherToRate(room.id).catch(() => undefined);
    const now = this.snapshot.get();
    if (now.currentState !== 'closed' || now.room?.id !== room.id) return;
    this.become({ ...now, closedRoomReason: { reason: ERROR_CODE.ROOM_RESUME_NOT_FOUND, roomId: room.id, info } });
  }

  private giveWay(): void {
    this.elsewhereRoomId = this.roomId;
    this.leaveRoom({ closedRoomReason: { reason: 'elsewhere', roomId: this.roomId } });
  }

  reset(): void {
    // The screen of the last room may go away when the next one has already begun.
    if (this.state === 'joined' && !this.neighbours.screens.isInRoom()) this.prepareForClosed();
    if (this.state !== 'closed') return;
    clearTimeout(this.resetTimer);
    this.become({ currentState: 'idle' });
    this.neighbours.channel.manualPushEvent(MQTTTopic.uiBlockChanged);
    void this.findCall();
  }

  /**
   * All of the learner's tabs and devices hear that a lesson begins, some only when their network is back. It belongs to
   * the one on which it was accepted.
   */
  private async hear(): Promise<void> {
    const isUninvolved = this.hasAnswer && !this.accepting && (this.state === 'idle' || this.state === 'calling');
    await this.sync(isUninvolved).catch(() => undefined);
  }

  /** `isOthers`: the lesson that the service names has begun without this device. */
  async sync(isOthers = false): Promise<void> {
    const { calls, place, requests, isSignedIn } = this.neighbours;
    if (!calls.isReady) return;
    if (!isSignedIn()) return place.release();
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
      else if (reply.error_code === ERROR_CODE.ROOM_RESUME_NOT_FOUND) void this.roomIsGone();
      this.synced();
    } catch (error) {
      if (!isWanted()) return;
      this.synced();
      throw error;
    }
  }

  /** The learner is in the lesson in another tab or on another device, and must not lose it to this one. */
  private leaveToOthers(roomId: string): void {
    this.elsewhereRoomId = roomId;
    this.neighbours.calls.didJoinRoom(roomId);
    this.neighbours.calls.endAllCall();
    this.stopRinging();
  }

  /** The service has been asked once: popups may come, unless there is a room. */
  private synced(): void {
    const { place, popups } = this.neighbours;
    // Held without a lesson, the place would only keep other tabs from theirs.
    if (!this.busyWith()) place.release();
    const now = this.snapshot.get();
    if (now.isSynced) return;
    this.snapshot.set({ ...now, isSynced: true });
    if (now.currentState === 'joined') return;
    popups.readyToShow();
    popups.startIfNeed();
  }

  private inherit(): void {
    this.elsewhereRoomId = undefined;
    // Other news may come before the answer.
    this.hasAnswer = false;
    void this.hear();
  }

  /** The learner has signed out: nothing of the room stays, and nothing more is said in the learner's name. */
  clear = (): void => {
    this.accepting = undefined;
    this.leaveRoom();
    clearTimeout(this.resetTimer);
    this.leftRoomId = this.elsewhereRoomId = this.acceptedRoomId = undefined;
    this.hasAnswer = this.hasAskedForCall = false;
    this.snapshot.set(NO_ROOM);
    this.neighbours.screens.leave();
  };

  private get state() {
    return this.snapshot.get().currentState;
  }

  /** The room of the lesson, also when it is over. */
  private get roomId() {
    return this.snapshot.get().room?.id;
  }

  private become(state: RoomState): void {
    this.snapshot.set({ ...state, isSynced: this.snapshot.get().isSynced });
  }

  /** The room that leaves no place for another one. */
  private busyWith(): string | undefined {
    return this.accepting?.roomId ?? (this.state === 'joined' ? this.roomId : undefined);
  }

  /** No answer to anything earlier counts any more. A room that is being accepted is given back, unless it is this one. */
  private withdraw(roomId?: string): void {
    const { accepting } = this;
    this.wish.withdraw();
    this.syncs.withdraw();
    this.accepting = undefined;
    if (accepting && accepting.roomId !== roomId) this.neighbours.requests.undo(accepting.accepted, accepting.roomId);
  }

  /** Leaves at once and withdraws all that is under way. */
  private leaveRoom(ending?: Ending): void {
    const { screens } = this.neighbours;
    this.withdraw();
    // Also when the room is closed: a call answered since then has opened the microphone.
    this.leaveChannels();
    const before = this.snapshot.get();
    this.become({ ...before, ...ending, currentState: 'closed' });
    if (before.currentState === 'closed') return;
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
}
