/**
 * The service's events: what each one tells, and the files that hear it. Their names are the last segment of a topic,
 * and under "community-room/" those of the group rooms.
 */
export const MQTTTopic = {
  /**
   * Raised by the app: from now on events come. What was missed before is asked for by `RoomService`, `makePopupQueue`,
   * `GroupStay`, `useLobbyNews`, `useGetDetailRoom`, `useConversation`, `useLatestWords`, `usePartnerStatus`,
   * `useSupportChannel`, `useFeedLoads`, `RoadmapLoads`, `useStartingBlocks`, `useNewcomerSteps`, `useHomeLoads`,
   * `TutorialPage`.
   */
  connected: 'connected',
  /**
   * Something may be another for the learner: a lesson, a purchase, a friend. Raised by the app, too: when a connection
   * is back, and after a lesson or a quiz. Asked for anew by `SignedInLayer`, `schedule`, `useFeedLoads`,
   * `RoadmapLoads`, `useProfileLoads`, `usePurchase`, `CoursePurchaseHistory`, `useNews`, `useStartingBlocks`,
   * `useNewcomerSteps`, `PendingPurchaseView`, `SetUpTrialLesson`, `ChooseTopic`, `useHomeLoads`, `TutorialPage`.
   */
  uiBlockChanged: 'ui_block_changed',

  /** A teacher is there: `RoomService` takes the offer, and the learner's phone rings or the lesson begins. */
  roomCalling: 'room_calling',
  /** The lesson has begun, maybe on another device: `RoomService`. */
  roomStarted: 'room_started',
  /** The lesson has another topic: `RoomService`. */
  updateTopic: 'room_topic_updated',
  /** Somebody has come into the lesson: `RoomService`. */
  memberJoin: 'member_joined',
  /** What somebody in the lesson may do is another, or whether they are heard and seen: `RoomService`. */
  audioStatusChanged: 'member_status_changed',
  /** The teacher has sent the learner out of the lesson: `RoomService` tells it. */
  roomMemberKicked: 'member_kicked',
  /** The lesson is over: `RoomMainView` shows its end, without a room on screen `RoomService` leaves it. */
  roomClosed: 'room_closed',
  /** The teacher points at a question or at the words: `RTopicInfoProvider`. */
  guideSelected: 'room_guide_selected',
  /** A sticker in a lesson (`EmotionOverlayView`) or a group room (`StickerOverView`). */
  emotion: 'emotion',
  /** Words in a lesson's or a group room's chat: `RoomTalkChatProvider`, and outside it `useRoomControlBar`, `RoomEvents`. */
  chat_message: 'chat_message',

  /** Words of a friend or the Tavo team: `TavoChatProvider`, and for the list of chats `useLatestWords`, `usePartnerStatus`. */
  channelMessage: 'message',
  /** There may be a popup for the learner: `makePopupQueue`. */
  receivedPopup: 'received_popup',
  /** The learner has reached another level, of which a popup tells: `makePopupQueue`. */
  level_up: 'level_up',
  /** A booked lesson was cancelled, of which a popup tells: `makePopupQueue`. */
  scheduleCancellable: 'topic_registration_cancelled',

  /** A group room was made, or planned: `useLobbyNews`. */
  roomCommunityCreated: 'community-room/room_created',
  /** A planned one has begun: `useLobbyNews`, `useGetDetailRoom`. */
  roomCommunityStarted: 'community-room/room_started',
  /** Others are in it now: `useLobbyNews`. */
  roomLobbyUpdated: 'community-room/room_updated',
  /** It is over: `services` takes it out of the lobby. */
  roomCommunityClosed: 'community-room/room_closed',
  /** The group room in which the learner is has ended: `RoomEvents`. */
  roomCommunityEnd: 'community-room/closed',
  /** Somebody there has raised a hand: `RoomEvents`. */
  memberRequestSpeaking: 'community-room/member_request_speaking',
  /** And taken it down again: `RoomEvents`. */
  memberCancelRequestSpeaking: 'community-room/member_cancel_request_speaking',
  /** A raised hand was declined: `RoomEvents`. */
  hostRejectMember: 'community-room/host_reject_member',
  /** Somebody is invited to speak: `RoomEvents`. */
  inviteMemberSpeaking: 'community-room/invite_member_speaking',
  /** Whoever was invited speaks now: `RoomEvents`. */
  memberAcceptSpeaking: 'community-room/member_accept_speaking',
  /** Or does not want to: `RoomEvents`. */
  memberRejectSpeaking: 'community-room/member_reject_speaking',
  /** Somebody has come: `RoomEvents`. */
  userJoined: 'community-room/user_joined',
  /** Somebody has left: `RoomEvents`. If it was the learner, on another device: `GroupStay`. */
  userLeft: 'community-room/user_left',
  /** Somebody was sent out: `RoomEvents`. */
  userKicked: 'community-room/user_kicked',
  /** A speaker is a listener again: `RoomEvents`. */
  moveSpeaker: 'community-room/move_speaker',
  /** Somebody helps the host now: `RoomEvents`. */
  hostSetRoleAdmin: 'community-room/host_set_role_admin',
  /** And no longer does: `RoomEvents`. */
  hostRemoveRoleAdmin: 'community-room/host_remove_role_admin',
  /** A speaker may show themselves, or no longer: `RoomEvents`. */
  cameraPermissionUpdated: 'community-room/camera_permission_updated',
  /** They talk about another topic: `RoomEvents`. */
  changeTopic: 'community-room/topic_changed',

  // Nobody hears these.
  disconnected: 'disconnected',
  retrying: 'retrying',
  channelRead: 'read',
  memberLeft: 'member_left',
  memberKick: 'member_kick',
  scheduleRoomCalling: 'schedule_room_calling',
} as const;

export type EventName = (typeof MQTTTopic)[keyof typeof MQTTTopic];
