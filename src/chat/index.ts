export { AddFriendBadge } from './friends/AddFriendBadge';
export { FriendStatusButton } from './friends/FriendStatusButton';
export { FriendStatusModal, type FriendStatusRef } from './friends/FriendStatusModal';
export { OnlineStatus } from './friends/OnlineStatus';
