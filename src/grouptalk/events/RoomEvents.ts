import { EVENT_EMITTER } from '@/core/events';
import { mapDataFromDto } from '@/core/model/camelCase';
import { RoleMemberT, RoomStatusT } from '@/core/model/communityRoomEnums';
import { $toash } from '@/core/notices';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store } from '@/core/store/store';
import { $t } from '@/i18n';
import { MQTTTopic } from '@/realtime/mqtt/MQTTTopic';
import type { Payload, PAYLOADS } from '@/realtime/mqtt/payloads';
import type { EventChannel } from '@/realtime/mqtt/types';
import type { Track } from '@/shell/tracking';

import type { GroupVoice } from '../media/GroupVoice';
import { rolesOf } from '../roles';
import type { RoomPage } from '../room/roomPage';
import { GROUP_TALK_EVENTS } from '../trackedEvents';
import { ChatToasts } from './ChatToasts';
import { fetchTopic } from './fetchTopic';
import { keepToRights } from './keepToRights';
import { askAboutHand, askInvited } from './questions';
import { reportConnection } from './reportConnection';

interface Neighbours {
  channel: Pick<EventChannel, 'on' | 'getIsConnected'>;
  voice: Pick<GroupVoice, 'onLeave' | 'toggleAudio' | 'toggleVideo'>;
  page: RoomPage;
  track: Track;
}

type Event = keyof typeof PAYLOADS;
type RoomEnd = Payload<typeof MQTTTopic.roomCommunityEnd>;

/** Time for the last words in a room that has ended. */
const CLOSES_AFTER_MS = 1000;

const { dispatch } = store;

const roles = () => rolesOf(store.getState());
const isMe = ({ user_id }: { user_id: number }): boolean => user_id === roles().userId;

const succeed = (text1: string) => $toash.show({ type: 'success', text1 });

function lowerHand(userId: number): void {
  dispatch(GroupTalkAction.removeMemberRaiseHand(userId));
  dispatch(GroupTalkAction.removeListRaiseHandRequest({ userId }));
  $toash.withdrawQuestions(userId);
}

function removeMember(userId: number): void {
  dispatch(GroupTalkAction.removeSpeakers({ userId }));
  dispatch(GroupTalkAction.removeAudiences({ userId }));
  lowerHand(userId);
}

/** Tells the learner their new role. Raised hands that they were asked about may no longer be theirs to answer. */
function tellRole(message: string): void {
  $toash.withdrawQuestions();
  succeed(message);
}

/** Follows the service's events of the room that the learner is in: they change the store, and some are told. */
export class RoomEvents {
  readonly chat: ChatToasts;
  private neighbours: Neighbours;
  private removals: (() => void)[] = [];

  constructor(neighbours: Neighbours) {
    this.neighbours = neighbours;
    this.chat = new ChatToasts(neighbours.page);
  }

  start(): void {
    const { voice, track, channel } = this.neighbours;
    this.removals = [reportConnection(channel, track), keepToRights(voice)];
    this.followSpeaking();
    this.followMembers();
    this.followRoom();
  }

  stop(): void {
    for (const remove of this.removals) remove();
    this.removals = [];
    this.chat.clear();
    $toash.withdrawQuestions();
  }

  /** Leaves out late events of a room that the learner was in before. */
  private on<Name extends Event>(event: Name, handle: (payload: Payload<Name>) => void): void {
    const remove = this.neighbours.channel.on(event, (payload) => {
      const { room_id: room } = payload as { room_id?: string };
      if (!room || room === roles().communityRoomId) handle(payload);
    });
    this.removals.push(remove);
  }

  private report(name: string, { user_id, room_id }: { user_id: number; room_id: string }): void {
    this.neighbours.track(name, { community_room_id: room_id, user_id });
  }

  /** Raised hands, and invitations to speak. */
  private followSpeaking(): void {
    this.on(MQTTTopic.memberRequestSpeaking, (event) => {
      const { isLeading, communityRoomId } = roles();
      if (!isMe(event) && isLeading) {
        askAboutHand(event, communityRoomId);
        dispatch(GroupTalkAction.updateMemberRaiseHand(event.user_id));
      }
      dispatch(GroupTalkAction.updateListRaiseHandRequest(mapDataFromDto(event)));
      this.report(GROUP_TALK_EVENTS.MEMBER_REQUEST_SPEAKING, event);
    });
    this.on(MQTTTopic.memberCancelRequestSpeaking, (event) => {
      // The request stays in the list: whoever leads the room can still invite.
      dispatch(GroupTalkAction.removeMemberRaiseHand(event.user_id));
      $toash.withdrawQuestions(event.user_id);
      if (isMe(event)) this.report(GROUP_TALK_EVENTS.MEMBER_CANCEL_REQUEST_SPEAKING, event);
    });
    this.on(MQTTTopic.hostRejectMember, (event) => lowerHand(event.user_id));
    this.on(MQTTTopic.inviteMemberSpeaking, (event) => {
      // Another one who leads the room has answered that hand. And of several invitations the last one counts.
      $toash.withdrawQuestions(event.user_id);
      if (!isMe(event)) return;
      askInvited(event, roles().communityRoomId);
      this.report(GROUP_TALK_EVENTS.INVITE_MEMBER_SPEAKING, event);
    });
    this.on(MQTTTopic.memberAcceptSpeaking, (event) => {
      dispatch(GroupTalkAction.updateSpeakers(mapDataFromDto(event)));
      lowerHand(event.user_id);
      if (!isMe(event)) return;
      succeed(event.message);
      void this.neighbours.voice.toggleAudio(true);
      this.report(GROUP_TALK_EVENTS.MEMBER_ACCEPT_SPEAKING, event);
    });
    this.on(MQTTTopic.memberRejectSpeaking, (event) => {
      $toash.show({ type: 'error', text1: event.message });
      lowerHand(event.user_id);
      if (isMe(event)) this.report(GROUP_TALK_EVENTS.MEMBER_REJECT_SPEAKING, event);
    });
  }

  /** Who comes and goes, and what they may do. */
  private followMembers(): void {
    this.on(MQTTTopic.userJoined, (event) => {
      if (!isMe(event)) succeed(event.message);
      const member = mapDataFromDto(event);
      const speaks = event.role === RoleMemberT.OWNER || event.role === RoleMemberT.ADMIN;
      dispatch(speaks ? GroupTalkAction.updateSpeakers(member) : GroupTalkAction.updateAudiences(member));
    });
    this.on(MQTTTopic.userLeft, (event) => {
      if (!isMe(event)) succeed(event.message);
      removeMember(event.user_id);
    });
    this.on(MQTTTopic.userKicked, (event) => {
      removeMember(event.user_id);
      if (!isMe(event)) return;
      this.closeAfterKick();
      this.report(GROUP_TALK_EVENTS.USER_KICKED, event);
    });
    this.on(MQTTTopic.moveSpeaker, (event) => {
      dispatch(GroupTalkAction.updateAudiences(mapDataFromDto(event)));
      if (!isMe(event)) return;
      tellRole(event.message);
      this.report(GROUP_TALK_EVENTS.MOVE_SPEAKER, event);
    });
    for (const change of [MQTTTopic.hostSetRoleAdmin, MQTTTopic.hostRemoveRoleAdmin] as const) {
      this.on(change, (event) => {
        if (isMe(event)) tellRole(event.message);
        dispatch(GroupTalkAction.updateSpeakers(mapDataFromDto(event)));
      });
    }
    this.on(MQTTTopic.cameraPermissionUpdated, (event) => {
      if (isMe(event)) {
        void this.neighbours.voice.toggleVideo(false);
        succeed(event.message);
        this.report(GROUP_TALK_EVENTS.CAMERA_PERMISSION_UPDATED, event);
      }
      dispatch(GroupTalkAction.updateSpeakers(mapDataFromDto(event)));
    });
  }

  /** The topic, the chat and the end. */
  private followRoom(): void {
    this.on(MQTTTopic.changeTopic, ({ topic_id, topic }) => {
      const topicId = topic_id ?? topic?.id;
      dispatch(GroupTalkAction.changeTopicRoomTalk(topicId ?? null));
      if (topicId) void fetchTopic(topicId);
    });
    this.on(MQTTTopic.chat_message, (message) => {
      if (message.sender.id !== roles().userId) this.chat.add(message);
    });
    this.on(MQTTTopic.roomCommunityEnd, (event) => {
      if (event.community_room_id === roles().communityRoomId)
        setTimeout(() => this.closeAfterEnd(event), CLOSES_AFTER_MS);
    });
  }

  private closeAfterKick(): void {
    const { voice, page } = this.neighbours;
    voice.onLeave();
    if (page.isInFront()) EVENT_EMITTER.OPEN_MODAL_KICKED_USER.emit(undefined);
    // The learner is on a page above the room, and stays there.
    else $toash.show({ type: 'error', text1: $t('roomTalk.topic.desKicked') });
    page.remove();
    dispatch(GroupTalkAction.resetGroupTalk());
  }

  private closeAfterEnd({ community_room_id, status, reason }: RoomEnd): void {
    const { voice, page, track } = this.neighbours;
    // The learner may have left meanwhile.
    if (community_room_id !== roles().communityRoomId) return;
    voice.onLeave();
    page.close();
    dispatch(GroupTalkAction.resetGroupTalk());
    EVENT_EMITTER.OPEN_MODAL_END_ROOM.emit(status === RoomStatusT.CLOSE ? reason.en : '');
    track(GROUP_TALK_EVENTS.ROOM_COMMUNITY_END, { community_room_id, reason, status });
  }
}
