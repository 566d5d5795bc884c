import { actAs } from './http/actAs.ts';
import type { Call, Fields } from './http/call.ts';
import { invalid } from './http/refusal.ts';
import type { FindRoute, Routes } from './http/routes.ts';
import type { Traffic } from './http/traffic.ts';
import { STANDARD_PLAN_ID } from './library/plans.ts';
import { activeBookings } from './world/bookingState.ts';
import { changeGuide, GUIDE_STATES } from './world/guide.ts';
import type { Learner } from './world/learner.ts';
import { lessonsOf } from './world/practiceLearners.ts';
import { grant } from './world/settle.ts';
import { wordBookOf } from './world/wordBook.ts';
import { blocksChanged, seconds } from './world/world.ts';

/** The learner whom a control names: by phone number or e-mail address, or, as some never sign in, by id or name. */
export function named(call: Call, field = 'learner'): Learner {
  const { accounts } = call.world;
  const name = call.text(field);
  const learner =
    accounts.bySignIn(name) ??
    accounts.learners.get(Number(name)) ??
    [...accounts.learners.values()].find(({ record }) => record.name === name);
  if (!learner) throw invalid(`Nobody signs in with ${name}.`);
  return learner;
}

/** All sessions come from the newest package, as if it were the only one. */
function setSessions(call: Call, learner: Learner, left: number) {
  if (learner.packages.length === 0) grant(call.world, learner, STANDARD_PLAN_ID);
  learner.packages.forEach((item, at) => {
    item.remaining = at === 0 ? left : 0;
  });
}

/** So many words are saved, and none remembered. */
function setWords({ world }: Call, learner: Learner, count: number) {
  if (count < 0 || count > 5000) throw invalid('"words" must be from 0 to 5000.');
  learner.words = wordBookOf(count, world.newId);
  learner.remembered = [];
}

/** So many topics of the course lie behind the learner, and no other lessons. */
function setStudied(learner: Learner, studied: number) {
  learner.lessons = lessonsOf({ id: learner.record.id, studied, record: learner.record }, seconds());
}

/** How the trial lesson stands that the home's guide offers. */
function setGuide(call: Call, learner: Learner) {
  const status = call.whole('registration_status');
  if (!GUIDE_STATES.includes(status)) throw invalid('"registration_status" must be from 1 to 5.');
  changeGuide(call.world, learner, status);
}

function changeLearner(call: Call) {
  const learner = named(call);
  const { learner: _name, sessions_left, registration_status, studied, words, ...fields } = call.body;
  const { id } = learner.record;
  if (registration_status !== undefined) setGuide(call, learner);
  if (sessions_left !== undefined) setSessions(call, learner, call.whole('sessions_left'));
  if (studied !== undefined) setStudied(learner, call.whole('studied'));
  if (words !== undefined) setWords(call, learner, call.whole('words'));
  Object.assign(learner.record, fields, { id });
  blocksChanged(call.world, id);
  return learner.record;
}

function changeSession(call: Call) {
  const { id } = named(call).record;
  const what = call.text('do');
  if (what === 'start') return call.world.sessions.start(id);
  if (what === 'expire') return call.world.sessions.expire(id);
  if (what === 'revoke') return call.world.sessions.revoke(id);
  throw invalid('"do" must be "start", "expire" or "revoke".');
}

/** The next booked lesson, or the next on the given topic, begins in so many seconds. */
function moveBooking(call: Call) {
  const learner = named(call);
  const topic = call.maybeWhole('topic_id');
  const bookings = activeBookings(learner).filter(({ topicId }) => topic === undefined || topicId === topic);
  const next = bookings.find(({ startAt }) => startAt > seconds()) ?? bookings[0];
  if (!next) throw invalid(`${learner.record.name} has booked no such lesson.`);
  next.startAt = seconds() + call.whole('starts_in');
  blocksChanged(call.world, learner.record.id);
  return next;
}

const actAsNamed = (find: FindRoute) => (call: Call) => {
  const learner = named(call, call.body.id === undefined ? 'learner' : 'id');
  const method = call.note('method').toUpperCase() || (call.body.body ? 'POST' : 'GET');
  return actAs({ ...call, find }, learner, method, call.text('path'), call.body.body as Fields | undefined);
};

/** How many rows a page has at most, and how many topics a hashtag and lessons a course have at least. */
function changePages(call: Call) {
  const { world } = call;
  const size = call.maybeWhole('size') ?? world.pageSize;
  if (size < 1) throw invalid('"size" must be 1 or more.');
  world.pageSize = size;
  world.leastTopics = call.maybeWhole('topics') ?? world.leastTopics;
  world.leastLessons = call.maybeWhole('lessons') ?? world.leastLessons;
}

/** How long quizzes last, and how many questions they have at most, also none; only those that begin from now on. */
function changeQuizzes(call: Call) {
  call.world.quizzes = { seconds: call.maybeWhole('seconds'), questions: call.maybeWhole('questions') };
}

/** Controls for tests and demonstrations; they stand beside the API and are not recorded. */
export const controls = (traffic: Traffic, reset: () => Promise<void>, find: FindRoute): Routes => ({
  'POST /sandbox/reset': reset,
  'GET /sandbox/requests': () => traffic.requests,
  'POST /sandbox/faults': (call) =>
    traffic.expect({
      method: call.note('method').toUpperCase() || undefined,
      path: call.text('path'),
      status: call.maybeWhole('status'),
      body: call.body.body,
      times: call.maybeWhole('times') ?? 1,
      delayMs: call.maybeWhole('delayMs') ?? 0,
      drop: call.body.drop === true,
      lost: call.body.lost === true,
    }),
  'POST /sandbox/as': actAsNamed(find),
  'POST /sandbox/booking': moveBooking,
  'POST /sandbox/pages': changePages,
  'POST /sandbox/quizzes': changeQuizzes,
  'POST /sandbox/session': changeSession,
  'POST /sandbox/learner': changeLearner,
});
