import type { api as coreApi } from '@/core/api';
import { isSuccess } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { $toash } from '@/core/notices';
import { getCurrentCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import type { store as appStore } from '@/core/store/store';
import type { GroupCredential } from '@/platform/groupMedia/types';
import { tokenPayload } from '@/platform/tokenPayload';
import { MQTTTopic } from '@/realtime/mqtt/MQTTTopic';
import type { EventChannel } from '@/realtime/mqtt/types';

import type { LiveKitService } from '../media/LiveKitService';
import { rolesOf } from '../roles';
import type { RoomPage } from './roomPage';

interface Neighbours {
  channel: Pick<EventChannel, 'on' | 'subscribe' | 'unsubscribe'>;
  store: Pick<typeof appStore, 'dispatch' | 'getState' | 'subscribe'>;
  voice: Pick<LiveKitService, 'isJoined' | 'onJoin' | 'onLeave'>;
  page: RoomPage;
  fetchRoom: typeof coreApi.groupTalk.getCurrentCommunityRoom;
  /** It is closed here, and the service may not know it. */
  noteLostRoom: (roomId: string) => void;
}

const JOIN_DELAY = 1000;
const TOKEN_CHECK = 600_000;
/** Seconds. */
const TOKEN_RESERVE = 1200;

/** The learner's time in a group room: its events and its voices, and the credential that opens them. */
export class GroupStay {
  private neighbours: Neighbours;
  private removals: (() => void)[] = [];
  private roomId = '';
  private token = '';
  private tokenChecks: ReturnType<typeof setInterval> | undefined;

  constructor(neighbours: Neighbours) {
    this.neighbours = neighbours;
  }

  start(): void {
    const { channel, store } = this.neighbours;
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
      void this.lookAgain();
    }, JOIN_DELAY);
    this.removals = [
      () => topics.forEach((topic) => channel.unsubscribe(topic)),
      () => clearTimeout(opening),
      channel.on(MQTTTopic.connected, () => void this.resume()),
      // The learner may have gone to another room, on another device.
      channel.on(MQTTTopic.userLeft, ({ user_id }) => void (user_id === userId && this.lookAgain())),
      store.subscribe(this.follow),
    ];
    this.follow();
  }

  stop(): void {
    for (const remove of this.removals) remove();
    this.removals = [];
    clearInterval(this.tokenChecks);
    this.token = '';
    this.neighbours.voice.onLeave();
  }

  /** The learner wants the voices back. The room may be over meanwhile, or have another credential. */
  retry = async (): Promise<void> => {
    this.join();
    await this.lookAgain();
    this.join();
  };

  /** Joins the voices with the credential that the learner holds now. Nothing happens while they are joined. */
  private join = (): void => {
    if (this.isOver) return;
    const credential = this.credential;
    if (credential && !this.neighbours.voice.isJoined.get()) void this.neighbours.voice.onJoin(credential);
  };

  private get isOver(): boolean {
    return this.removals.length === 0;
  }

  private get credential(): GroupCredential | undefined {
    const { infoRoom } = this.neighbours.store.getState().groupTalk;
    const url = infoRoom?.credential.rtcData.livekit.url;
    const token = infoRoom?.credential.token;
    return infoRoom?.room.id && url && token ? { url, token } : undefined;
  }

  /** Of what happened between the learner's coming and the first event nobody tells: who came, or that it was over. */
  private async lookAgain(): Promise<void> {
    const { fetchRoom, store } = this.neighbours;
    const reply = await fetchRoom().catch(() => undefined);
    if (this.isOver || !reply) return;
    const room = isSuccess(reply) ? reply.data : undefined;
    const isOut = room
      ? room.room.id !== rolesOf(store.getState()).communityRoomId
      : reply.error_code === ERROR_CODE.ROOM_RESUME_NOT_FOUND;
    if (isOut) store.dispatch(GroupTalkAction.resetGroupTalk());
    else if (room) store.dispatch(GroupTalkAction.renewRoom(room));
  }

  /** Events have been missed without a connection, the voices may be gone, and the learner elsewhere by now. */
  private async resume(): Promise<void> {
    const { store } = this.neighbours;
    const roomId = () => rolesOf(store.getState()).communityRoomId;
    const here = roomId();
    await store.dispatch(getCurrentCommunityRoomAction()).unwrap().catch(() => undefined);
    if (this.isOver) return;
    if (roomId() !== here) store.dispatch(GroupTalkAction.resetGroupTalk());
    this.join();
  }

  private follow = (): void => {
    const { credential } = this;
    // Whoever has just taken the room away may be about to leave its page.
    if (!credential) return void setTimeout(() => this.leaveLostRoom());
    if (credential.token === this.token) return;
    this.token = credential.token;
    clearInterval(this.tokenChecks);
    this.tokenChecks = setInterval(() => this.checkToken(), TOKEN_CHECK);
  };

  private leaveLostRoom(): void {
    const { page, noteLostRoom } = this.neighbours;
    if (this.isOver || this.credential || !page.isOpen()) return;
    page.remove();
    noteLostRoom(this.roomId);
    $toash.show({ type: 'error', text1: 'Room connection lost, please re-enter later' });
  }

  /** The new credential serves the next join; the voices go on. */
  private checkToken(): void {
    const { exp } = tokenPayload(this.token);
    if (typeof exp !== 'number' || exp - Date.now() / 1000 >= TOKEN_RESERVE) return;
    void this.neighbours.store.dispatch(getCurrentCommunityRoomAction());
  }
}
