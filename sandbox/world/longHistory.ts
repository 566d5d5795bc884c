import { EFavoriteStatus, RegistrationTopicStatus } from '../../src/core/model/enums.ts';
import { topicById } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { infoOf, STANDARD_PLAN_ID, planById } from '../library/plans.ts';
import { quizOf } from '../library/quizzes.ts';
import { TEACHERS_ON_LEAVE } from '../library/teachers.ts';
import type { Booking, Learner, Lesson, LevelRating, QuizAttempt } from './learner.ts';
import { currencyOf } from './prices.ts';
import { DAY_SECONDS, HALF_HOUR_SECONDS } from './spans.ts';

/**
 * What Minh did before his present course: days ago | begins at (UTC) | minutes | topic | teacher, 0 when none came |
 * his five answers in the quiz: right (+), wrong (-), none (.) | what is special
 */
const LESSONS = `
8 | 12:30 | 50 | 32 | 511 | ++-+. | double
10 | 13:00 | 11 | 82 | 0 | | silent without-quiz
12 | 02:00 | 25 | 124 | 622 | +++-+ | unread
13 | 12:00 | 25 | 72 | 607 | +++++ |
15 | 14:30 | 24 | 62 | 604 | +-+++ | silent
17 | 01:00 | 25 | 52 | 611 | +++++ |
18 | 12:30 | 25 | 42 | 501 | ++++- |
21 | 13:30 | 26 | 119 | 602 | -+-++ |
23 | 00:30 | 25 | 22 | 614 | +++++ |
24 | 12:00 | 19 | 12 | 511 | ++..+ |
27 | 13:00 | 25 | 128 | 609 | ++++- |
29 | 02:30 | 25 | 81 | 506 | +++++ |
31 | 12:30 | 24 | 71 | 603 | +-+-+ |
34 | 14:00 | 25 | 61 | 618 | +++++ |
36 | 01:30 | 25 | 118 | 501 | ++++- |
38 | 12:00 | 25 | 51 | 606 | +++-+ |
41 | 13:30 | 25 | 41 | 608 | +++++ |
43 | 00:30 | 23 | 131 | 623 | --+-. |
45 | 12:30 | 25 | 31 | 601 | ++++- |
48 | 13:00 | 25 | 21 | 511 | +-+++ |
50 | 02:00 | 25 | 140 | 605 | +++++ |
52 | 12:00 | 25 | 11 | 601 | ++-+- |`;

/** Averages of his teachers' ratings, newest first, again and again. */
const SCORES = [4.5, 4, 4, 3.5, 5, 4.5, 3, 4, 3.5, 4.5, 2.5];

function answersOf(topic: Topic, marks: string): QuizAttempt['answers'] {
  const answers: QuizAttempt['answers'] = new Map();
  quizOf(topic).forEach(({ question_id, answers: choices }, at) => {
    const wrong = choices.findLast(({ id }) => id !== question_id);
    if (marks[at] === '+') answers.set(question_id, { answer: question_id, correct: true });
    if (marks[at] === '-' && wrong) answers.set(question_id, { answer: wrong.id, correct: false });
  });
  return answers;
}

function readLessons(now: number): { lesson: Lesson; quiz?: QuizAttempt }[] {
  const today = now - (now % DAY_SECONDS);
  return LESSONS.trim()
    .split('\n')
    .flatMap((line, at) => {
      const [days, time = '', minutes, topicId, moderatorId, marks = '', special = ''] = line
        .split('|')
        .map((cell) => cell.trim());
      const topic = topicById(Number(topicId));
      if (!topic) return [];
      const [hours = 0, past = 0] = time.split(':').map(Number);
      const joinedAt = today - Number(days) * DAY_SECONDS + hours * 3600 + past * 60 + ((at * 37) % 90);
      const id = 100_490 - at;
      const lesson: Lesson = {
        id,
        roomId: `room-${id}`,
        topicId: topic.id,
        moderatorId: Number(moderatorId),
        joinedAt,
        leftAt: joinedAt + Number(minutes) * 60,
        rated: 5,
        ...(special.includes('double') && { tickets: 2 }),
        ...(moderatorId === '0' && { tickets: 0 }),
        ...(special.includes('silent') && { isSilent: true }),
        ...(special.includes('without-quiz') && { hasNoQuiz: true }),
      };
      const quiz = {
        id: `quiz-${id}`,
        quizId: topic.id,
        roomId: lesson.roomId,
        questions: quizOf(topic),
        answers: answersOf(topic, marks),
        isOver: true,
        isUnread: special.includes('unread'),
      };
      return marks ? { lesson, quiz } : { lesson };
    });
}

const ratingsOf = (learner: Learner): LevelRating[] =>
  learner.lessons
    .filter(({ moderatorId }) => moderatorId !== 0)
    .map(({ id, moderatorId, topicId, leftAt }, at) => ({
      id,
      moderatorId,
      level: topicById(topicId)?.level ?? learner.record.level,
      score: SCORES[at % SCORES.length] ?? 4,
      createdAt: leftAt + 600,
    }));

/** Every lesson had been booked; a few bookings went otherwise. */
function bookingsOf({ lessons }: Learner, now: number): Booking[] {
  const { PENDING, CANCEL, WAS_NOT_JOINED_ROOM, FAILURE, REFUNDED, STUDIED } = RegistrationTopicStatus;
  /** Half past seven in the evening, in Vietnam. */
  const evening = now - (now % DAY_SECONDS) + 25 * HALF_HOUR_SECONDS;
  const others: [status: number, topicId: number, startAt: number][] = [
    // The service still looks for a teacher, so this one stands in no schedule yet.
    [PENDING, 53, evening + 3 * DAY_SECONDS],
    [CANCEL, 43, evening - DAY_SECONDS],
    [WAS_NOT_JOINED_ROOM, 43, evening - 3 * DAY_SECONDS],
    [FAILURE, 33, evening - 5 * DAY_SECONDS],
    [REFUNDED, 23, evening - 9 * DAY_SECONDS],
  ];
  return [
    ...others.map(([status, topicId, startAt]) => ({ status, topicId, startAt })),
    ...lessons.map(({ topicId, joinedAt }) => ({
      status: STUDIED,
      topicId,
      startAt: joinedAt - (joinedAt % HALF_HOUR_SECONDS),
    })),
  ]
    .sort((a, b) => b.startAt - a.startAt)
    .map((booking, at) => ({
      ...booking,
      id: 10_490 - at,
      moderatorId: 501,
      // It fell with an earlier one, and used up no free cancellation.
      ...(booking.status === REFUNDED && { cancelledWith: 0 }),
    }));
}

/** The packages from which all that was taken: nothing is left in them. */
function usedPackages(learner: Learner, now: number): Learner['packages'] {
  const plan = planById(STANDARD_PLAN_ID);
  if (!plan) return [];
  return [9, -22].map((days, at) => ({
    id: 10_045 + at,
    info: infoOf(plan, currencyOf(learner)),
    native: false,
    remaining: 0,
    expiresAt: now + days * DAY_SECONDS,
  }));
}

/** Those who talk too much for him. */
const BLOCKED = 3;

/** Gives a learner two months of lessons, with all that they leave behind, below what is there already. */
export function addLongHistory(learner: Learner, now: number): void {
  const earlier = readLessons(now);
  learner.lessons.push(...earlier.map(({ lesson }) => lesson));
  learner.quizzes.push(...earlier.flatMap(({ quiz }) => quiz ?? []));
  learner.ratings = ratingsOf(learner);
  learner.bookings = bookingsOf(learner, now);
  learner.packages.push(...usedPackages(learner, now));
  TEACHERS_ON_LEAVE.forEach(({ id }, at) => {
    const isBlocked = at >= TEACHERS_ON_LEAVE.length - BLOCKED;
    learner.teachers.set(id, isBlocked ? EFavoriteStatus.BLOCK : EFavoriteStatus.FAVORITE);
  });
}
