import { FailureView } from '@/ui';
import { lazyView } from '@/ui/lazyView';

export { AddFriendBadge } from './friends/AddFriendBadge';
export { FriendStatusButton } from './friends/FriendStatusButton';
export { FriendStatusModal, type FriendStatusRef } from './friends/FriendStatusModal';
export { OnlineStatus } from './friends/OnlineStatus';
export { useLevelName } from './friends/useLevelName';
export { RoomTalkChatProvider, useRoomTalkChat } from './talk/RoomTalkChatProvider';

/** Chats are more than most screens want to wait for: their code comes when they are first shown, or by `fetch`. */
export const RoomTalk = lazyView(() => import('./room/RoomTalk'), { Failed: FailureView });
export const GroupRoomChat = lazyView(() => import('./room/GroupRoomChat'), { Failed: FailureView });
export const RoomChatModal = lazyView(() => import('./room/RoomChatModal'));
