import { circleFriendships } from './circle.ts';
import type { Friendship } from './friendships.ts';
import { DAY_SECONDS } from './spans.ts';

const LINH = 1001;
const MINH = 1004;
/** Hoa, the sixth, knows nobody yet. */
const PRACTICE = [LINH, 1002, 1003, MINH, 1005];

/** Who signs in starts with two friends, one request received and one sent; Minh with many of each. Newest first. */
export const startingFriendships = (now: number): Friendship[] =>
  [
    { from: LINH, to: MINH, state: 'friends' as const, at: now - DAY_SECONDS },
    ...circleFriendships(now),
    ...practiceFriendships(now),
  ].sort((a, b) => b.at - a.at);

const practiceFriendships = (now: number): Friendship[] =>
  PRACTICE.flatMap((id, index): Friendship[] => {
    const person = (step: number) => 1101 + ((index * 2 + step) % 12);
    const at = now - (index + 1) * 3600;
    return [
      { from: person(2), to: id, state: 'asked', at },
      { from: id, to: person(3), state: 'asked', at: at - 86_400 },
      { from: person(0), to: id, state: 'friends', at: at - 900_000 },
      { from: id, to: person(1), state: 'friends', at: at - 1_900_000 },
    ];
  });
