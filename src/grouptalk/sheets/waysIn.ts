import type { GroupRoom } from '@/core/model/communityRoom';

interface WaysIn {
  button?: { label: string; isOwn: boolean };
  canRemind?: boolean;
}

/** What a room's sheet offers: the way in if there is one, else a reminder of somebody else's room. */
export function waysIn({ buttons, ownerId }: Pick<GroupRoom, 'buttons' | 'ownerId'>, userId?: number): WaysIn {
  const isOwn = ownerId === userId;
  const [first] = buttons;
  if (first?.action !== 'join' || !first.isEnable) return { canRemind: !isOwn };
  return { button: { label: isOwn ? 'Start the room' : 'Join', isOwn } };
}
