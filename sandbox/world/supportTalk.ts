/*
 * Builds the conversation with the team that learner 1004 has from the start. The script in
 * `LINES` is parsed by `readTalk`, which turns days and times into Unix seconds relative to `now`,
 * and `withTalk` puts the result into the channel as messages. Nothing sorts the lines on the way:
 * messages are numbered as they are written, so the script has to run from the oldest line to the
 * newest. The smallest day is 1, which keeps every message in the past, whatever the time of day
 * at the start.
 */
import type { Accounts } from './accounts.ts';
import { SUPPORT, supportChannel } from './chats.ts';
import type { Channel } from './chats.ts';
import { readTalk, senderOf, withTalk } from './writtenTalk.ts';

/** Minh and the Tavo team over some weeks: days ago | time | who (the team or Minh) | text | pictures */
const LINES = `
24 | 08:02 | team | Hello Minh! This is the Tavo team. How can we help you?
24 | 08:05 | minh | Hi! I just paid for my course. When can I start?
24 | 08:06 | team | Welcome! After a bank transfer it takes up to an hour. Did you use this code?
24 | 08:06 | team | | /images/qr/lotus.svg
24 | 08:09 | minh | Yes, that one
24 | 08:11 | team | Then all is well. Your 90 sessions are there already.
24 | 08:12 | minh | Wow, that was fast
22 | 12:31 | minh | I'm in the lesson but my teacher can't hear me
22 | 12:31 | minh | Please help, only 20 minutes left
22 | 12:32 | team | We are here! Is there a line through the microphone?
22 | 12:32 | minh | Yes
22 | 12:33 | team | Press it once. If your browser asks you something, choose "Allow".
22 | 12:34 | minh | It works!!!
22 | 12:34 | team | Great. Enjoy your lesson.
22 | 12:58 | minh | She was very kind. Thank you
19 | 13:10 | minh | Hello, a question about this slide. Is a deadline the same as a date line? | /images/slides/45-2.svg
19 | 13:14 | team | Good question! A deadline is the time by which your work must be ready.
19 | 13:14 | team | The date line is on the map, far out in the Pacific.
19 | 13:15 | minh | Haha. My boss only knows the first one
19 | 13:16 | team | Then you know more than your boss.
17 | 09:40 | minh | Was my lesson tonight cancelled?
17 | 09:43 | team | Yes, we are sorry. Your teacher is ill. Your session is back in your account.
17 | 09:44 | minh | No problem. I hope she feels better soon
17 | 09:45 | team | We will tell her. These three are free at the same time:
17 | 09:45 | team | | /images/teachers/502.svg /images/teachers/503.svg /images/teachers/505.svg
17 | 09:47 | minh | I'll take the first one
17 | 09:48 | team | Good choice!
14 | 10:20 | minh | How do I get to the next level?
14 | 10:22 | team | Finish the topics of your course. Then your teacher tells you how far you have come.
14 | 10:23 | minh | And if I fail?
14 | 10:24 | team | Nobody fails here. You get a few tips and go on.
14 | 10:24 | minh | 👍
11 | 11:02 | minh | My company asks if your teachers have certificates
11 | 11:05 | team | They do. Two of Maria's:
11 | 11:05 | team | | /images/certificates/501-0.svg /images/certificates/501-1.svg
11 | 11:06 | minh | Perfect
11 | 11:30 | minh | They will pay half of my course :)
11 | 11:31 | team | Congratulations! Do you need a receipt?
11 | 11:32 | minh | Yes please, with the name of the company
11 | 11:40 | team | It is on its way to your e-mail address.
8 | 08:15 | minh | My sister wants to try Tavo. What can I send her?
8 | 08:17 | team | This page tells everything in a minute:
8 | 08:17 | team | /pages/about
8 | 08:18 | minh | Sent!
8 | 08:19 | team | If she buys a course, you both get free sessions. Your code is in your profile.
8 | 08:21 | minh | She has started already. Now we practise at dinner
8 | 08:22 | team | We love that.
5 | 13:44 | minh | My teacher's picture stops all the time
5 | 13:45 | team | Are you at home?
5 | 13:45 | minh | In a cafe
5 | 13:46 | team | Please turn your camera off for now. That leaves more room for the sound.
5 | 13:48 | minh | Much better
3 | 09:12 | minh | I'm learning these words today. Do you have more pictures like this?
3 | 09:12 | minh | | /images/words/luggage.svg /images/words/souvenir.svg /images/words/crowded.svg /images/words/bill.svg
3 | 09:20 | team | Many! Open "Vocabulary" and choose a topic.
3 | 09:21 | minh | Found it. My wall is full of them now
3 | 09:22 | team | Send us a photo when there is no wall left.
1 | 08:30 | minh | Can I have a lesson at six in the morning?
1 | 08:33 | team | Our teachers begin at seven. Shall we tell you when somebody starts earlier?
1 | 08:34 | minh | Yes please, I have a baby now and he is awake anyway
1 | 08:35 | team | Oh, congratulations! What is his name?
1 | 08:35 | minh | An
1 | 08:36 | team | Welcome, little An. And good night, Minh, whenever you can.
1 | 08:37 | minh | Thank you. You are always so quick
1 | 08:38 | team | That's what we are here for.`;

/** What has been said already: one learner and the team know each other well. */
export function supportTalks({ learners }: Accounts, now: number): Channel[] {
  // The learner is looked up among the accounts because name and avatar of the sender come from
  // the record. The same id goes to `supportChannel` below, so the two must change together.
  const minh = learners.get(1004);
  // Without this learner there is no talk at all, and an empty list can still be spread among the
  // other channels.
  if (!minh) return [];
  // The keys `team` and `minh` must match the third cell of the lines exactly, as a line with
  // another key is left out silently. The first line, 24 days ago at 08:02, lands 24 * 86,400 -
  // 28,920 = 2,044,680 seconds before today's midnight in UTC. A line with an empty text cell and
  // one address after it becomes a picture message; `/pages/about` stands in the text cell and so
  // stays text.
  return [withTalk(supportChannel(1004), readTalk(LINES, { team: SUPPORT, minh: senderOf(minh) }, now))];
}
