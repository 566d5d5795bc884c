/** They arrive together: a learner goes from one to the next. */
export { default as ChatScreen } from './channels/ChatScreen';
export { default as ConversationScreen } from './channels/ConversationScreen';
export { default as FriendStatusScreen } from './learner/FriendStatusScreen';
export { default as FriendRequestScreen } from './people/FriendRequestScreen';
export { default as FriendScreen } from './people/FriendScreen';
