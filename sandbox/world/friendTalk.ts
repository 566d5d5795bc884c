/*
 * Gives the world a ready-made conversation between two learners, so that their chat is not empty
 * at the start. The text table holds days and clock times instead of dates, which lets the same
 * lines be placed relative to whatever moment is passed in as now. The function looks up both
 * learners, has the table read with them as senders, and returns the direct channel between them
 * filled with the result.
 */
import type { Accounts } from './accounts.ts';
import { directChannel } from './chats.ts';
import type { Channel } from './chats.ts';
import { readTalk, senderOf, withTalk } from './writtenTalk.ts';

/** Linh and Minh since they met in a group room: days ago | time | who | text | pictures */
const LINES = `
20 | 12:04 | linh | Hi Minh! We talked about coffee last night, remember?
20 | 12:10 | minh | Of course! You were on the side of the tea
20 | 12:10 | linh | And I won :)
20 | 12:11 | minh | You were louder. That is not the same
20 | 12:15 | linh | I work in a hotel, I can be very loud in a polite way
20 | 12:16 | minh | Haha
20 | 12:18 | minh | Why do you learn English?
20 | 12:20 | linh | For our guests. Yesterday a man asked me for a "quilt" and I brought him a kilt
20 | 12:20 | linh | A skirt for men from Scotland!!!
20 | 12:21 | minh | Did he put it on?
20 | 12:22 | linh | He was very kind about it
18 | 01:02 | minh | Good morning! Lesson before work?
18 | 01:05 | linh | I start at six. You are late
18 | 01:06 | minh | I have a baby and I still sleep longer than you
18 | 01:09 | linh | What is your topic today?
18 | 01:10 | minh | "Living with other people". I could write a book
18 | 01:11 | linh | Tell me three words from it tonight
18 | 13:40 | minh | Flatmate, chore, considerate
18 | 13:42 | linh | Considerate is beautiful. I will use it at the reception
16 | 11:25 | linh | I used it!!
16 | 11:25 | linh | A guest turned his music off and I said "That is very considerate of you"
16 | 11:31 | minh | And he?
16 | 11:32 | linh | He said my English is better than his. He is from Texas
16 | 11:33 | minh | You see
13 | 12:50 | linh | Do you understand this one? | /images/slides/32-2.svg
13 | 12:55 | minh | "Go past the bridge": you see the bridge and you don't stop
13 | 12:56 | linh | And "cross the bridge" is over it?
13 | 12:56 | minh | Yes. One of them is dry
13 | 12:57 | linh | Both are dry, Minh. It is a bridge
13 | 12:58 | minh | True
11 | 14:02 | minh | My company wants me to speak in front of people. In English. On Friday
11 | 14:03 | linh | How many people?
11 | 14:03 | minh | Forty
11 | 14:05 | linh | Say it to me first. I am one
11 | 14:06 | minh | Tomorrow at eight?
11 | 14:06 | linh | Deal
10 | 13:01 | minh | Thank you for listening. Was it too fast?
10 | 13:03 | linh | A little. Breathe after "microservices". Everybody needs a break there
10 | 13:04 | minh | I will write BREATHE on my hand
8 | 09:15 | minh | IT IS OVER
8 | 09:16 | linh | And???
8 | 09:18 | minh | I forgot to breathe, but nobody died. They even laughed at the right place
8 | 09:19 | linh | I am so proud! Coffee is on you
8 | 09:20 | minh | Tea for you
7 | 10:44 | linh | For our trip list | /images/words/luggage.svg /images/words/souvenir.svg
7 | 10:50 | minh | What trip?
7 | 10:51 | linh | The one that we take when we both speak without fear
7 | 10:52 | minh | Then pack slowly
5 | 15:20 | linh | I had a lesson with James. He was on the radio, you can hear it
5 | 15:24 | minh | I am afraid of native teachers
5 | 15:25 | linh | He is afraid of silence. You both need each other
5 | 15:26 | minh | I will book him. Tomorrow. Or next week
4 | 12:12 | minh | Booked!
4 | 12:13 | linh | Yesss
3 | 02:30 | linh | Question: "I am boring" or "I am bored"?
3 | 02:33 | minh | You are bored. Never boring
3 | 02:34 | linh | That is the nicest grammar I have ever heard
2 | 13:10 | minh | James asked me about football. We talked for 25 minutes and I did not notice that it was English
2 | 13:12 | linh | That is the whole secret
2 | 13:13 | minh | Did you do your homework?
2 | 13:15 | linh | Don't ask me things like that
1 | 12:01 | linh | Okay, I did it. One mistake!
1 | 12:03 | minh | Which one?
1 | 12:04 | linh | I will never tell
1 | 12:20 | minh | Talk tomorrow? I have a new topic: job interviews
1 | 12:21 | linh | I will be the boss. Bring a good reason why I should take you`;

/** What two friends among the learners have said already. */
export function friendTalks({ learners }: Accounts, now: number): Channel[] {
  // The ids here must be the same two that directChannel gets below; otherwise the talk would
  // stand in a channel whose members are not its writers.
  const linh = learners.get(1001);
  const minh = learners.get(1004);
  // Both are needed, since each writes part of the lines. If either account is absent, the result
  // is an empty list instead of an error or half a conversation.
  if (!linh || !minh) return [];
  // The keys of this object are the names in the table's third column, so a new speaker in the
  // table needs an entry here too. The first line, "20 | 12:04 | linh", is thus a message from
  // Linh at four past twelve, twenty days back. The fifth column is optional and may hold several
  // picture paths with a space between them, as in the line about the trip list.
  const lines = readTalk(LINES, { linh: senderOf(linh), minh: senderOf(minh) }, now);
  // One channel in a list, as the return type allows for several talks; another pair of friends
  // would need its own table and its own entry here.
  return [withTalk(directChannel(1001, 1004), lines)];
}
