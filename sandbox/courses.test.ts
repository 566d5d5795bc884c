/*
 * Follows learners through courses by way of the HTTP API: levels, bookings, cancellations, the
 * trial lesson, very long courses and the demo videos. The tests share one client and service, so
 * they sign in first where they act as a learner, and they bring about the state they need through
 * the `/sandbox` controls, such as sessions left or topics studied. The helpers fetch anew on each
 * call, which lets a test compare the state before and after a step.
 */
import { describe, expect, it } from 'vitest';

import type {
  Level,
  LevelRoadmap,
  PackageStats,
  RegisteredTopic,
  RoadmapCourse,
  RoadmapInfo,
  UIBlock,
} from '../src/core/model/records.ts';
import { app, service } from './testService.ts';

const LINH = '0900000001';
const OWN = 2;
const roadmap = async (id = OWN) => (await app.get<RoadmapInfo>(`/v1.2/roadmap/${id}`)).data;
/**
 * The `!` only quiets the type checker: a topic outside this course gives undefined, and the
 * assertion on it then fails.
 */
const topicOf = async (id: number) => (await roadmap()).topics.find(({ topic_id }) => topic_id === id)!;
const booked = async () => (await app.get<RegisteredTopic[]>('/v1.2/topic-registrations')).data;
const sessions = async () =>
  (await app.get<PackageStats>('/v1.2/payment/package-inventories/stats')).data.remaining_session_count;

/** Books lessons on these topics of Linh's course, a day apart. */
async function book(...topics: number[]): Promise<void> {
  const { data: times } = await app.get<number[]>('/v1.2/topic-registrations/booking-times?moderator_id=501');
  for (const [at, topic_id] of topics.entries()) {
    // Takes the first time at least `at` days after the earliest one, in milliseconds: the third
    // topic starts looking 172,800,000 later. This relies on the times being in ascending order.
    const start_time = times.find((time) => time >= (times[0] ?? 0) + at * 24 * 60 * 60 * 1000);
    const request = { moderator_id: 501, topic_id, roadmap_id: OWN, start_time };
    expect(await app.post('/v1.2/topic-registrations/register', request)).toMatchObject({ error_code: 0 });
  }
}

/** Goes through a lesson from the learner's yes to its end. */
async function attend(room_id: unknown): Promise<void> {
  expect(await app.post('/v1.2/rooms/accept', { room_id })).toMatchObject({ error_code: 0 });
  await app.post('/sandbox/teacher', { do: 'join' });
  await app.post('/sandbox/teacher', { do: 'close', minutes: 25 });
}

describe('the levels', () => {
  it('lead from course to course, up to the one that is not open yet', async () => {
    await app.signIn(LINH);
    const { data: known } = await app.get<Level[]>('/v1.2/configurations/levels');
    const { data: road } = await app.get<LevelRoadmap[]>('/v1.2/roadmap/level-roadmaps');
    const { data: all } = await app.get<RoadmapCourse[]>('/v1.2/roadmap');
    const courses = all.filter(({ type }) => type === 1);
    // Promise.all keeps the order of the courses, so the ends can be compared with the levels by
    // position.
    const ends = await Promise.all(courses.map(async ({ id }) => (await roadmap(id)).next_roadmap));

    const levels = road.map(({ level }) => level);
    expect(known.map(({ id }) => id)).toEqual(expect.arrayContaining(levels));
    // Seven levels face six courses, as the last level has none yet.
    expect(courses.map(({ user_level }) => user_level)).toEqual(levels.slice(0, -1));
    expect(ends.map((next) => next?.level)).toEqual(levels.slice(1));
    // The sixth course still names the seventh level as next, but without a course to go to, hence
    // the undefined at the end.
    expect(ends.map((next) => next?.roadmap_id)).toEqual([...courses.slice(1).map(({ id }) => id), undefined]);
    expect(road.map(({ status }) => status)).toEqual([2, 2, 2, 2, 2, 2, 1]);
  });

  it('are climbed by a test, too, which course and topics offer from the middle of the course on', async () => {
    await app.signIn(LINH);
    await app.post('/sandbox/teacher', { auto: false });
    // Returns the hashtag of the test as the premium blocks and as the course show it, so one
    // comparison covers both places.
    const offered = async (studied: number) => {
      await app.post('/sandbox/learner', { learner: LINH, studied });
      const { data: blocks } = await app.get<UIBlock[]>('/v1.2/configurations/ui-blocks?source=premium');
      const test = blocks.find(({ type }) => type === 'skip_level')?.skip_level_config;
      return [test?.topic_hashtag_id, (await roadmap()).skip_level_info?.topic_hashtag_id];
    };
    // Three studied topics are one too few; the fourth brings the offer.
    expect(await offered(3)).toEqual([undefined, undefined]);
    const [topic_hash_tag_id, inCourse] = await offered(4);
    expect(inCourse).toBe(topic_hash_tag_id);

    await app.post('/v1.2/rooms/hash-tag-request', { moderator_id: 501, topic_hash_tag_id });
    await app.post('/sandbox/teacher', { do: 'offer' });
    // The room exists only after the teacher's offer, so its id is read from the current call.
    await attend((await app.get<{ id: string }>('/v1.2/rooms/current-calling')).data.id);
    expect((await app.get('/v1.2/users/me')).data).toMatchObject({ level: 2401 });
  });
});

it('a booked lesson of a course can be joined when it is time, and brings its learner a step further', async () => {
  await app.signIn(LINH);
  await app.post('/sandbox/teacher', { auto: false });
  await book(32, 42);
  // The lesson is booked but too far off to be joined, so it has no button yet.
  expect((await topicOf(32)).topic_schedule_registrations).toMatchObject([{ buttons: [] }]);
  // Moves the booking to a minute from now instead of waiting for it.
  await app.post('/sandbox/booking', { learner: LINH, topic_id: 32, starts_in: 60 });

  const [lesson] = (await topicOf(32)).topic_schedule_registrations;
  expect(lesson?.buttons).toEqual([{ action: 'accept_calling', is_enable: true }]);
  await attend(lesson?.room_id);
  expect(await roadmap()).toMatchObject({ current_step: 3 });
  // The finished lesson is no longer listed as a registration; its room is now found on the topic
  // itself.
  expect(await topicOf(32)).toMatchObject({
    room_id: lesson?.room_id,
    quiz_status: 1,
    topic_schedule_registrations: [],
  });
});

describe('a cancelled lesson', () => {
  // Each row holds the topics booked, the one cancelled, those left, and what the message must
  // say. With 32, 42 and 52 booked, cancelling 42 takes 52 along and leaves 32. With only 32 and
  // 52, the gap at 42 keeps 52 in place. If 32 is booked twice, the second booking still carries
  // 42.
  it.each([
    ['of the next topic takes the later ones along', [32, 42, 52], 32, [], /2 later lessons .* All sessions/],
    ['in the middle leaves the earlier ones', [32, 42, 52], 42, [32], /1 later lesson /],
    ['that nothing directly builds on goes alone', [32, 52], 32, [52], /cancelled\. The/],
    ['that is booked twice goes alone', [32, 32, 42], 32, [32, 42], /cancelled\. The/],
    ['of a studied topic goes alone', [22, 32], 22, [32], /cancelled\. The/],
  ])('%s', async (_what, topics, cancelled, left, message) => {
    await app.signIn(LINH);
    // Fixes the starting number, which the count of sessions below depends on.
    await app.post('/sandbox/learner', { learner: LINH, sessions_left: 5 });
    await book(...topics);
    // For a topic that is booked twice, this picks the first registration listed.
    const schedule_id = (await booked()).find(({ id }) => id === cancelled)?.schedule_id;
    const cancel = () => app.post('/v1.2/topic-registrations/cancel', { schedule_id });
    const reply = await cancel();
    // The message is checked before the repeat, which must then return an equal reply.
    expect(reply.message).toMatch(message);
    // Asked again, because the answer got lost.
    expect(await cancel()).toEqual(reply);
    expect((await booked()).map(({ id }) => id)).toEqual(left);
    // Only lessons still booked cost a session: with 32 left alone, 4 of 5 remain.
    expect(await sessions()).toBe(5 - left.length);
    // The count is 2 in every row, however many lessons went along and although the request was
    // sent twice.
    expect((await app.get('/v1.2/users/cancel-booking-refund')).data).toMatchObject({ count: 2 });
  });
});

describe('the trial lesson of the home', () => {
  const guide = async () => {
    const { data } = await app.get<UIBlock[]>('/v1.2/configurations/ui-blocks?source=roadmap_levels');
    return data.find(({ type }) => type === 'tutorial')?.tutorial_config;
  };

  // The last column is the status the guide must show afterwards; the learner starts from 1 both
  // times.
  it.each([
    ['registers', '/v1.2/users/update-demo-class', { action: 'register_guide_v2' }, 2],
    ['asks for a call', '/v1.2/users/update-learning-strategy', { learning_strategy: 2 }, 4],
  ])('follows a learner who %s', async (_what, path, fields, status) => {
    await app.signIn(LINH);
    expect(await guide()).toMatchObject({ registration_status: 1 });
    await app.post(path, fields);
    expect(await guide()).toMatchObject({ registration_status: status });
  });

  it('can be joined once it is booked, and started once it may', async () => {
    await app.signIn('0900000006');
    await app.post('/sandbox/teacher', { auto: false });
    // Status 3 gives the guide a booked lesson with a room to join; status 5, set further below,
    // gives it a schedule id with which the learner requests the room.
    await app.post('/sandbox/learner', { learner: '0900000006', registration_status: 3 });
    const room_id = (await guide())?.topic_registration?.room_id;
    expect(await app.post('/v1.2/rooms/accept', { room_id })).toMatchObject({ error_code: 0 });
    // Leaves the first room before the lesson is started in the other way.
    await app.post('/v1.2/rooms/leave', { room_id });

    await app.post('/sandbox/learner', { learner: '0900000006', registration_status: 5 });
    const schedule_id = (await guide())?.schedule_id;
    const start = { moderator_id: 501, role: 'user', schedule_id };
    expect(await app.post('/v1.2/rooms/request', start)).toMatchObject({ error_code: 0 });
  });
});

it('a course that was made long has its current lesson in the middle, and no two alike', async () => {
  await app.signIn(LINH);
  await app.post('/sandbox/pages', { lessons: 200 });
  const { topics, current_step, stages } = await roadmap();
  expect(topics.length).toBeGreaterThanOrEqual(200);
  // Topics with a room are those already taken, and the step counts from 1: at step 100 the last
  // of them has index 99.
  expect(topics.map(({ room_id }) => Boolean(room_id)).lastIndexOf(true)).toBe(current_step - 1);
  expect(new Set(topics.map(({ topic_id }, at) => `${topic_id}${at}`)).size).toBe(topics.length);
  // The Set keeps first appearances, so the stages must come once each and in the order of the
  // topics.
  expect(stages.map(({ stage }) => stage)).toEqual([...new Set(topics.map(({ stage }) => stage))]);
});

describe('the videos of the demo classes', () => {
  const levels = ['beginner', 'starter', 'mover', 'preinter'];
  // Two sides, four levels and two variants make 16 names, from "mod-beginner" to
  // "user-preinter-p".
  const names = ['mod', 'user'].flatMap((side) =>
    levels.flatMap((level) => [`${side}-${level}`, `${side}-${level}-p`]),
  );

  it('come whole, with the length that tells how far a download is', async () => {
    for (const name of names) {
      // Uses plain fetch, because the test needs the headers and the raw bytes.
      const video = await fetch(`${service.url}/roomdemo/${name}.mp4`);
      const bytes = await video.bytes();
      expect(video.headers.get('content-length'), name).toBe(String(bytes.length));
    }
  });

  it('break off half-way when a test wants it', async () => {
    // The fault names no number of times and so applies once, which is why the second fetch of the
    // same video succeeds.
    await app.post('/sandbox/faults', { path: '/roomdemo/mod-*', drop: true });
    const video = await fetch(`${service.url}/roomdemo/mod-mover.mp4`);
    // The fetch itself resolves, as the headers arrive; the break shows only when the body is
    // read.
    await expect(video.bytes()).rejects.toThrow();
    expect((await fetch(`${service.url}/roomdemo/mod-mover.mp4`)).ok).toBe(true);
  });
});
