import { errorCodeOf, messageOf } from '@/core/http';
import { Latest } from '@/core/Latest';
import type { TeacherToRate } from '@/core/model/afterLessonRecords';
import { ERROR_CODE } from '@/core/model/errorCodes';
import type { CallingOffer, RoomRecord, RoomReply } from '@/core/model/roomRecords';
import { State } from '@/core/State';
import type { TrackingEventRecord } from '@/shell/tracking';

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
  isSignedIn: () => boolean;
  teacherToRate: (roomId: string) => Promise<TeacherToRate | undefined>;
  showError: (error: unknown) => void;
  track: (event: Omit<TrackingEventRecord, 'event_time'>) => void;
}

const FIRST_SYNC = 5000;
const RESET = 300;
/** The learner need not wait for longer to be out of a room whose service does not answer. */
const LEAVE_PATIENCE = 3000;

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
  private roomId: string | undefined;
  /** The learner is out of this room, whatever the service has heard of it. */
  private leftRoomId: string | undefined;
  private isFirstSync = true;
  private hasAskedForCall = false;
  private resetTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(neighbours: RoomNeighbours) {
    this.neighbours = neighbours;
  }

  start(): void {
    const { calls, channel, media, popups, screens } = this.neighbours;
    const refresh = () => void this.sync().catch(() => undefined);
    const follow = (update: MemberUpdate) => {
      const { room } = this.snapshot.get();
      if (room) this.change({ room: withMembers(room, update) });
    };
    channel.on(MQTTTopic.connected, this.catchUp);
    channel.on<CallingOffer>(MQTTTopic.roomCalling, ({ id }) => void this.takeOffer(id));
    channel.on(MQTTTopic.roomStarted, refresh);
    channel.on(MQTTTopic.updateTopic, refresh);
    channel.on(MQTTTopic.memberJoin, follow);
    channel.on(MQTTTopic.audioStatusChanged, follow);
    channel.on<{ moderator: { name: string } }>(MQTTTopic.roomMemberKicked, ({ moderator }) =>
      popups.addPopup({ id: 'modKicked', roomId: this.roomId ?? '', type: 'modKicked', extraData: moderator }),
    );
    // Once the room's screen stands, it ends the room itself and tells why.
    channel.on<{ id: string }>(MQTTTopic.roomClosed, ({ id }) => {
      if (id === this.roomId && !screens.isInRoom()) this.prepareForClosed();
    });
    media.lost.listen(refresh);
    calls.addListener((event) => {
      if (event === 'accept') this.answer(calls.getWaitingRoomID());
      if (event === 'initialEvents') this.catchUp();
      if (event === 'ended' && this.state === 'calling') this.change({ currentState: 'idle' });
    });
    if (calls.isAnswered) this.answer(calls.getWaitingRoomID());
    setTimeout(this.catchUp, FIRST_SYNC);
  }

  async onRequestJoin(fields: RoomRequestFields, hashtagId?: number): Promise<void> {
    const { permissions, requests, screens } = this.neighbours;
    const isWanted = this.wish.ask();
    if (!(await permissions.checkMicroPermission())) return;
    if (!isWanted() || !this.neighbours.isSignedIn() || this.state !== 'idle') return;
    this.change({ currentState: 'searching' });
    try {
      await requests.request(fields, hashtagId);
    } catch (error) {
      if (!isWanted()) return;
      this.endSearch();
      throw error;
    }
    // A quick teacher's offer can overtake the reply.
    if (isWanted()) screens.showSearch();
  }

  onCancelSearch(): void {
    if (this.state !== 'searching') return;
    this.endSearch();
    this.neighbours.screens.hideSearch();
    this.neighbours.calls.endAllCall();
  }

  async onAccept(roomId: string): Promise<void> {
    if (this.busyWith() || !this.neighbours.isSignedIn()) return;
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
    const { screens, calls, popups } = this.neighbours;
    const { roomId } = this;
    const isWanted = this.wish.ask();
    this.leaveRoom();
    if (leave && roomId) {
      const told = this.tellLeft(roomId);
      await Promise.race([told, new Promise((resolve) => setTimeout(resolve, LEAVE_PATIENCE))]);
    }
    if (!isWanted()) return;
    if (roomId) void popups.syncPopupRoom(roomId);
    screens.leave();
    calls.endAllCall();
  }

  prepareForClosed(): void {
    const { roomId } = this;
    if (this.leaveRoom() && roomId) void this.neighbours.popups.syncPopupRoom(roomId);
  }

  reset(): void {
    // The screen of the last room may go away when the next one has already begun.
    if (this.state === 'joined' && this.neighbours.screens.isInRoom()) return;
    if (this.state !== 'closed') this.prepareForClosed();
    clearTimeout(this.resetTimer);
    this.roomId = undefined;
    this.snapshot.set({ ...NO_ROOM, isSynced: this.snapshot.get().isSynced });
    this.neighbours.channel.manualPushEvent(MQTTTopic.uiBlockChanged);
  }

  async sync(): Promise<void> {
    const { calls, requests, isSignedIn } = this.neighbours;
    if (!calls.isReady) return;
    if (!isSignedIn()) return this.change({ isSynced: true });
    const isWanted = this.syncs.ask();
    try {
      const { data, error_code } = await requests.current();
      if (!isWanted()) return;
      if (data?.room && data.room.id === this.leftRoomId) void requests.leave(this.leftRoomId).catch(() => undefined);
      else if (data?.room) this.joinRoom(data);
      else if (error_code === ERROR_CODE.ROOM_RESUME_NOT_FOUND && this.state === 'joined') await this.roomIsGone();
    } finally {
      if (isWanted() || this.state === 'joined') this.synced();
    }
  }

  /** The learner has signed out: nothing of the room stays, and nobody is told anything in the learner's name. */
  clear = (): void => {
    this.leaveRoom();
    clearTimeout(this.resetTimer);
    this.roomId = this.leftRoomId = undefined;
    this.isFirstSync = true;
    this.hasAskedForCall = false;
    this.snapshot.set(NO_ROOM);
    this.neighbours.screens.leave();
  };
}
