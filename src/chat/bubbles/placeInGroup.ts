import type { ChatViewMessage } from '../talk/ChatViewMessage';

/** After so many minutes a sender begins anew. */
const NEW_GROUP_AFTER_MINUTES = 5;

export interface PlaceInGroup {
  startsGroup: boolean;
  endsGroup: boolean;
}

/** Where a message stands among those that its sender has written in a row. */
export function placeInGroup(
  { user, createdAt }: ChatViewMessage,
  older?: ChatViewMessage,
  newer?: ChatViewMessage,
): PlaceInGroup {
  const minutes = older ? Math.floor((createdAt - older.createdAt) / 60_000) : 0;
  return {
    startsGroup: older?.user._id !== user._id || minutes > NEW_GROUP_AFTER_MINUTES,
    // However late the next one comes, it goes on below.
    endsGroup: newer?.user._id !== user._id,
  };
}
