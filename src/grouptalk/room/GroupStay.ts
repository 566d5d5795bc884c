import { api } from '@/core/api';
import { isSuccess, serviceClock } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { $toash } from '@/core/notices';
import { getCurrentCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import type { GroupCredential } from '@/platform/groupMedia/types';
import { tokenPayload } from '@/platform/tokenPayload';
import { MQTTTopic } from '@/realtime/mqtt/MQTTTopic';
import type { EventChannel } from '@/realtime/mqtt/types';

import type { GroupVoice } from '../media/GroupVoice';
import { rolesOf } from '../roles';
import type { RoomPage } from './roomPage';

interface Neighbours {
  channel: Pick<EventChannel, 'on' | 'subscribe' | 'unsubscribe'>;
  voice: Pick<GroupVoice, 'isJoined' | 'onJoin' | 'onLeave'>;
  page: RoomPage;
  /** The room's page has closed, and the service may still count the learner in. */
  noteLostRoom: (roomId: string) => void;
}

const JOINS_AFTER_MS = 1000;
const CHECKS_TOKEN_EVERY_MS = 600_000;
/** A token that ends sooner is renewed. */
const TOKEN_RESERVE_SECONDS = 1200;

const roomIdNow = (): string => rolesOf(store.getState()).communityRoomId;

/** The learner's time in a group room: subscribes to its events, joins its voices, and renews their credential. */
export class GroupStay {
  private neighbours: Neighbours;
  private removals: (() => void)[] = [];
  private roomId = '';
  private token = '';
  private tokenChecks: ReturnType<typeof setInterval> | undefined;

  constructor(neighbours: Neighbours) {
    this.neighbours = neighbours;
  }

  private get isOver(): boolean {
    return this.removals.length === 0;
  }

  private get credential(): GroupCredential | undefined {
    const { infoRoom } = store.getState().groupTalk;
    const url = infoRoom?.credential.rtcData.livekit.url;
    const token = infoRoom?.credential.token;
    return infoRoom?.room.id && url && token ? { url, token } : undefined;
  }

  start(): void {
    const { channel } = this.neighbours;
    const { communityRoomId, userId } = rolesOf(store.getState());
    this.roomId = communityRoomId;
    const topics = [
      `community-room/${communityRoomId}/#`,
      `community-room-user/${userId}/${communityRoomId}/#`,
      `chat/room/${communityRoomId}/#`,
    ];
    topics.forEach((topic) => channel.subscribe(topic));
    const opening = setTimeout(() => {
      this.join();
      // Nobody has told what happened between the learner's join and the subscriptions.
      void this.refresh();
    }, JOINS_AFTER_MS);
    this.removals = [
      () => topics.forEach((topic) => channel.unsubscribe(topic)),
      () => clearTimeout(opening),
      channel.on(MQTTTopic.connected, () => void this.resume()),
      // The learner may have gone to another room, on another device.
      channel.on(MQTTTopic.userLeft, ({ user_id }) => void (user_id === userId && this.refresh())),
      store.subscribe(this.followCredential),
    ];
    this.followCredential();
  }

  stop(): void {
    for (const remove of this.removals) remove();
    this.removals = [];
    clearInterval(this.tokenChecks);
    this.token = '';
    this.neighbours.voice.onLeave();
  }

  /** The learner wants the voices back. The room may have ended since, or its credential may be another one. */
  retry = async (): Promise<void> => {
    this.join();
    await this.refresh();
    this.join();
  };

  /** Joins the voices, unless they are joined already. */
  private join(): void {
    const { credential } = this;
    if (this.isOver || !credential || this.neighbours.voice.isJoined.get()) return;
    void this.neighbours.voice.onJoin(credential);
  }

  /** Looks at the room once more. If that fails, nothing changes. */
  private async refresh(): Promise<void> {
    const reply = await api.groupTalk.getCurrentCommunityRoom().catch(() => undefined);
    if (this.isOver || !reply) return;
    const room = isSuccess(reply) ? reply.data : undefined;
    const isOut = room ? room.room.id !== roomIdNow() : reply.error_code === ERROR_CODE.ROOM_RESUME_NOT_FOUND;
    if (isOut) store.dispatch(GroupTalkAction.resetGroupTalk());
    else if (room) store.dispatch(GroupTalkAction.renewRoom(room));
  }

  /** The connection is back. Events were missed, and the voices may be gone. A room that can't be had now is lost. */
  private async resume(): Promise<void> {
    const before = roomIdNow();
    await store.dispatch(getCurrentCommunityRoomAction()).catch(() => undefined);
    if (this.isOver) return;
    // The learner may be in another room by now, on another device.
    if (roomIdNow() !== before) store.dispatch(GroupTalkAction.resetGroupTalk());
    this.join();
  }

  private followCredential = (): void => {
    const { credential } = this;
    // When the learner leaves, the store may forget the room just before its page closes: that is no loss.
    if (!credential) return void setTimeout(() => this.leaveLostRoom());
    if (credential.token === this.token) return;
    this.token = credential.token;
    clearInterval(this.tokenChecks);
    this.tokenChecks = setInterval(() => this.renewToken(), CHECKS_TOKEN_EVERY_MS);
  };

  private leaveLostRoom(): void {
    const { page, noteLostRoom } = this.neighbours;
    if (this.isOver || this.credential || !page.isOpen()) return;
    page.remove();
    noteLostRoom(this.roomId);
    $toash.show({ type: 'error', text1: 'Room connection lost, please re-enter later' });
  }

  /** In time before it ends. The new one serves the next join; the voices go on with the old one. */
  private renewToken(): void {
    const { exp } = tokenPayload(this.token);
    if (typeof exp !== 'number' || exp - serviceClock.now() / 1000 >= TOKEN_RESERVE_SECONDS) return;
    void store.dispatch(getCurrentCommunityRoomAction());
  }
}
