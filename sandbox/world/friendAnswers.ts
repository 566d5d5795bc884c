import { randomUUID } from 'node:crypto';

import { EFriendStatus } from '../../src/core/model/enums.ts';
import type { Channel } from './chats.ts';
import { isPlayed } from './isPlayed.ts';
import type { World } from './world.ts';
import { senderOf } from './writtenTalk.ts';

const ANSWERS_AFTER_MS = 2000;

/** What friends answer to a message of this kind, in turn; the first kind that fits counts. */
const ANSWERS: [kind: RegExp, answers: string][] = [
  [/\b(thanks?|cảm ơn)\b/i, 'You are welcome! | Any time :) | That is what friends are for.'],
  [/\b(bye|good ?night|see you|tạm biệt)\b/i, 'See you! Say hello to your teacher. | Talk to you soon!'],
  [/how are you|khỏe không/i, 'Fine, thank you! A bit tired from my lesson. And you? | Very well!'],
  [/\b(lesson|practi[sc]e|speak|talk|call)\b/i, 'Good idea, let us practise together! | Yes! You choose the topic.'],
  [/^\W*(hi|hello|hey|good (morning|evening)|(xin )?chào)\b/i, 'Hi! How was your day? | Hello! What is new?'],
  [/\?\s*$/, 'Good question. What do you think? | I would say yes. And you? | Let me ask my teacher about that one!'],
  [/./s, 'Really? Tell me more! | Haha, I know that feeling. | That sounds good! | And what did your teacher say?'],
];

function answerTo(text: string, turn: number): string {
  const answers = ANSWERS.find(([kind]) => kind.test(text))?.[1].split(' | ') ?? [];
  return answers[turn % answers.length] ?? 'What a nice picture!';
}

/**
 * A friend who is online answers what was said last, after a moment. Whoever goes on writing is listened to until the
 * end.
 */
export function answerSoon(world: World, channel: Channel): void {
  const heard = channel.messages.at(-1);
  const friend = channel.members
    .flatMap((id) => world.accounts.learners.get(id) ?? [])
    .find((person) => person.record.id !== heard?.sender.id && isPlayed(person));
  if (!heard || !friend) return;
  const { id } = friend.record;
  setTimeout(() => {
    const isFriend = world.friendships.status(id, heard.sender.id) === EFriendStatus.FRIEND;
    if (channel.messages.at(-1) !== heard || !isFriend || !world.presence.isOnline(id)) return;
    const message = answerTo(heard.message, Math.floor(channel.messages.length / 2));
    world.chats.say(channel, { nonce: randomUUID(), sender: senderOf(friend), message, message_type: 0 });
  }, ANSWERS_AFTER_MS).unref();
}

/** In a group room somebody answers a learner who would otherwise get no answer: no other learner is there to write. */
export function answerInRoom(world: World, roomId: string): void {
  const { accounts, chats, communityRooms } = world;
  const heard = chats.inRoom(roomId).at(-1);
  const room = communityRooms.all.find(({ id }) => id === roomId);
  if (!heard || !room || accounts.played(heard.sender.id)) return;
  setTimeout(() => {
    const messages = chats.inRoom(roomId);
    const others = [...room.speakers, ...room.audiences].filter(({ user_id }) => user_id !== heard.sender.id);
    const people = others.flatMap(({ user_id }) => accounts.played(user_id) ?? []);
    const person = people[messages.length % people.length];
    if (!world.isLively || messages.at(-1) !== heard || !person || people.length < others.length) return;
    const message = answerTo(heard.message, Math.floor(messages.length / 2));
    chats.sayInRoom(roomId, { nonce: randomUUID(), sender: senderOf(person), message, message_type: 0 });
  }, ANSWERS_AFTER_MS).unref();
}

/** Somebody comes online, and answers what was written meanwhile. */
export function catchUp(world: World, learnerId: number): void {
  for (const channel of world.chats.of(learnerId)) {
    if (channel.messages.at(-1)?.sender.id !== learnerId) answerSoon(world, channel);
  }
}
