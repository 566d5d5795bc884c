import type { api as coreApi } from '@/core/api';
import { isSuccess } from '@/core/http';
import { ERROR_CODE } from '@/core/model/errorCodes';
import { $toash } from '@/core/notices';
import { getCurrentCommunityRoomAction } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import type { store as appStore } from '@/core/store/store';
import type { GroupCredential } from '@/platform/groupMedia/types';
import { MQTTTopic } from '@/realtime/mqtt/MQTTTopic';
import type { EventChannel } from '@/realtime/mqtt/types';

import type { LiveKitService } from '../media/LiveKitService';
import { rolesOf } from '../roles';
import { expiryOf } from './expiryOf';
import type { RoomPage } from './roomPage';

interface Neighbours {
  channel: Pick<EventChannel, 'on' | 'subscribe' | 'unsubscribe'>;
  store: Pick<typeof appStore, 'dispatch' | 'getState' | 'subscribe'>;
  voice: Pick<LiveKitService, 'isJoined' | 'onJoin' | 'onLeave' | 'toggleAudio' | 'toggleVideo'>;
  page: RoomPage;
  fetchRoom: typeof coreApi.groupTalk.getCurrentCommunityRoom;
  /** The room will be closed here, and the service may not know it. */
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
      // On another device or in another window: what leaves the room here has closed its page before.
      channel.on(MQTTTopic.userLeft, ({ user_id, room_id }) => {
        if (user_id === userId && room_id === communityRoomId) void this.resume();
      }),
      store.subscribe(this.follow),
    ];
    this.follow();
  }

  stop(): void {
    const { voice } = this.neighbours;
    for (const remove of this.removals) remove();
    this.removals = [];
    clearInterval(this.tokenChecks);
    this.token = '';
    void voice.toggleAudio(false);
    void voice.toggleVideo(false);
    voice.onLeave();
  }

  /** The learner wants the voices back. The room may be over meanwhile, or have another credential. */
  retry = async (): Promise<void> => {
    this.join();
    await this.lookAgain();
    this.join();
  };

  /** Joins the voices with the credential that the learner holds now. Nothing happens while they are joined. */
  private join(): void {
    if (this.isOver) return;
    const credential = this.credential;
    if (credential && !this.neighbours.voice.isJoined.get()) void this.neighbours.voice.onJoin(credential);
  }

  private get isOver(): boolean {
    return this.removals.length === 0;
  }

  private get credential(): GroupCredential | undefined {
    const { infoRoom } = this.neighbours.store.getState().groupTalk;
    const url = infoRoom?.credential.rtcData.livekit.url;
    const token = infoRoom?.credential.token;
    // Elsewhere the learner may have gone on to another room: its events are not followed here.
    return infoRoom?.room.id === this.roomId && url && token ? { url, token } : undefined;
  }

  /** Of what happened before the first event, or while there were none, nobody tells: who came, or that it was over. */
  private async lookAgain(): Promise<void> {
    const { fetchRoom, store } = this.neighbours;
    const reply = await fetchRoom().catch(() => undefined);
    if (this.isOver || !reply) return;
    if (reply.error_code === ERROR_CODE.ROOM_RESUME_NOT_FOUND) store.dispatch(GroupTalkAction.resetGroupTalk());
    else if (reply.data && isSuccess(reply)) store.dispatch(GroupTalkAction.renewRoom(reply.data));
  }

  /** Events have been missed while there was no connection, and the voices may be gone. */
  private async resume(): Promise<void> {
    await this.renew();
    if (!this.isOver) this.join();
  }

  /** A failure ends the stay. */
  private async renew(): Promise<void> {
    const { store, noteLostRoom } = this.neighbours;
    const { roomId } = this;
    await store.dispatch(getCurrentCommunityRoomAction()).unwrap().catch(() => this.isOver || noteLostRoom(roomId));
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
    const { page, store } = this.neighbours;
    if (this.isOver || this.credential || !page.isOpen()) return;
    page.remove();
    if (store.getState().groupTalk.infoRoom) store.dispatch(GroupTalkAction.resetGroupTalk());
    $toash.show({ type: 'error', text1: 'Room connection lost, please re-enter later' });
  }

  /** The new credential serves the next join; the voices go on. */
  private checkToken(): void {
    const expiry = expiryOf(this.token);
    if (expiry === undefined || expiry - Date.now() / 1000 >= TOKEN_RESERVE) return;
    void this.renew();
  }
}
