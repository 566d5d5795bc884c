/** They arrive together: a learner goes from the lobby into a room. */
export { default as GroupTalkScreen } from './lobby/GroupTalkScreen';
export { default as RoomTalkDemoScreen } from './demo/RoomTalkDemoScreen';
export { default as RoomTalkScreen } from './room/RoomTalkScreen';
