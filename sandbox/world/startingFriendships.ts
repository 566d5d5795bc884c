import type { Friendship } from './friendships.ts';

const PRACTICE = [1001, 1002, 1003, 1004, 1005, 1006];

/** Every learner who signs in starts with two friends, one request received and one sent. */
export const startingFriendships = (now: number): Friendship[] =>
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
