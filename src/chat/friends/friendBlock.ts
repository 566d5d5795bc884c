import { EFriendStatus } from '@/core/model/enums';

/** Where a learner is shown: a row of friends or of requests; anywhere else there is room. */
export type FriendPlace = 'none' | 'friend' | 'request' | 'room_talk';

export type FriendButton = 'add' | 'cancel' | 'friends' | 'chat' | 'accept' | 'decline';

interface FriendBlock {
  buttons: FriendButton[];
  /** The learner has declined: there is nothing left to do. */
  isDeclined?: boolean;
  /** Small, at the start of the line; else it fills the line. */
  isCompact?: boolean;
}

/** What can be done about a friendship. A status that a newer service may have offers nothing. */
export function friendBlock(status: EFriendStatus | undefined, place?: FriendPlace): FriendBlock {
  const isRequest = place === 'request';
  const isRow = place === 'friend' || place === 'none';
  switch (status) {
    case undefined:
    case EFriendStatus.NONE:
      return { buttons: ['add'], isCompact: isRow };
    case EFriendStatus.PENDING:
      return { buttons: ['cancel'], isCompact: isRow };
    case EFriendStatus.FRIEND:
      return { buttons: place === 'friend' || isRequest ? [] : ['friends', 'chat'] };
    case EFriendStatus.RECEIVE:
      return { buttons: isRow ? [] : ['accept', 'decline'], isCompact: isRequest };
    case EFriendStatus.DECLINE:
      return { buttons: [], isDeclined: true, isCompact: isRequest };
    default:
      return { buttons: [] };
  }
}
