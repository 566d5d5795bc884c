export { FriendStatusModal, type FriendStatusRef } from './friends/FriendStatusModal';
