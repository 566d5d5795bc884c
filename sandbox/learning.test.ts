import { expect, it } from 'vitest';

import type {
  ModeratorSummary,
  PackageStats,
  PurchaseReply,
  RegisteredTopic,
  TopicItem,
  UIBlock,
  UserRecord,
} from '../src/core/model/records.ts';
import { app, service } from './testService.ts';

const remaining = async () =>
  (await app.get<PackageStats>('/v1.2/payment/package-inventories/stats')).data.remaining_session_count ?? 0;

it('a booked lesson takes a session, shows in the list, and gives the session back when it is cancelled', async () => {
  await app.signIn('0900000004');
  const before = await remaining();
  const { data: times } = await app.get<number[]>('/v1.2/topic-registrations/booking-times?moderator_id=501');
  const request = { moderator_id: 501, topic_id: 23, start_time: times[0] };
  expect((await app.post('/v1.2/topic-registrations/register', request)).message).toBeTruthy();
  expect(await app.post('/v1.2/topic-registrations/register', request)).toMatchObject({ status: 400, error_code: 211 });
  const { data: booked } = await app.get<RegisteredTopic[]>('/v1.2/topic-registrations');
  expect(booked).toMatchObject([{ id: 23, start_at: (times[0] ?? 0) / 1000, moderator_name: 'Maria Santos' }]);
  expect(await remaining()).toBe(before - 1);
  await app.post('/v1.2/topic-registrations/cancel', { schedule_id: booked[0]?.schedule_id });
  expect(await remaining()).toBe(before);
});

it.each([
  [31, true],
  [29, false],
])('a lesson that is cancelled %i minutes before its start gives the session back: %s', async (minutes, refunded) => {
  await app.signIn('0900000004');
  const before = await remaining();
  const { data: times } = await app.get<number[]>('/v1.2/topic-registrations/booking-times?moderator_id=501');
  await app.post('/v1.2/topic-registrations/register', { moderator_id: 501, topic_id: 23, start_time: times[0] });
  await app.post('/sandbox/booking', { learner: '0900000004', starts_in: minutes * 60 });
  const { data: booked } = await app.get<RegisteredTopic[]>('/v1.2/topic-registrations');
  const reply = await app.post('/v1.2/topic-registrations/cancel', { schedule_id: booked[0]?.schedule_id });
  expect(reply.message).toContain(refunded ? 'is back' : 'not given back');
  expect(await remaining()).toBe(refunded ? before : before - 1);
});

it('a time that somebody else took meanwhile is refused, and costs nothing', async () => {
  await app.signIn('0900000004');
  const before = await remaining();
  const { data: times } = await app.get<number[]>('/v1.2/topic-registrations/booking-times?moderator_id=501');
  const path = '/v1.2/topic-registrations/register';
  const body = { moderator_id: 501, topic_id: 23, start_time: times[0] };
  expect(await app.post('/sandbox/as', { learner: 'chai@tavo.example', path, body })).toMatchObject({ error_code: 0 });
  expect(await app.post(path, body)).toMatchObject({ status: 400, message: expect.stringContaining('not free') });
  expect((await app.get('/v1.2/topic-registrations')).data).toEqual([]);
  expect(await remaining()).toBe(before);
});

it('without sessions no lesson begins, and Topics offers a voucher', async () => {
  await app.signIn('0900000004');
  await app.post('/sandbox/learner', { learner: '0900000004', sessions_left: 0 });
  const check = (moderator_id: number) =>
    app.post('/v1.2/topic-registrations/check-booking-condition', { moderator_id, talking_type: 1 });
  expect([(await check(501)).error_code, (await check(502)).error_code]).toEqual([313, 322]);
  const start = { moderator_id: 501, role: 'user', topic_hash_tag_id: 1011 };
  expect(await app.post('/v1.2/rooms/hash-tag-request', start)).toMatchObject({ status: 400, error_code: 313 });
  const { data: blocks } = await app.get<UIBlock[]>('/v1.2/configurations/ui-blocks?source=premium');
  expect(blocks.find(({ type }) => type === 'voucher')).toHaveProperty('user_voucher_config.voucher_info.code');
});

it('a favourite teacher is a favourite everywhere', async () => {
  await app.signIn('0900000004');
  await app.post('/v1.1/relation/favorite-moderator/favorite', { moderator_id: 510 });
  await app.post('/v1.1/relation/favorite-moderator/block', { moderator_id: 502 });
  const { data } = await app.get<Record<string, ModeratorSummary[]>>('/v1.2/topics/available-moderators?topic_id=11');
  expect(data.favorite_moderators?.map(({ id }) => id)).toContain(510);
  expect(data.other_moderators?.map(({ id }) => id)).not.toContain(502);
  const search = '/v1.2/topics/available-moderators/search';
  const { data: found } = await app.post<ModeratorSummary[]>(search, { topic_id: 11 });
  expect(found.map(({ id }) => id)).toEqual(data.other_moderators?.map(({ id }) => id));
  const { data: stats } = await app.get('/v1.1/relation/moderators/510/stats');
  expect(stats).toMatchObject({ favorite_status: 2 });
});

it('the cursor of a list leads through all of it, each item once', async () => {
  await app.signIn('0900000004');
  await app.post('/sandbox/pages', { size: 3 });
  const ids: number[] = [];
  let next = 'limit=20';
  for (let page = 0; next && page < 20; page += 1) {
    const reply = await app.get<TopicItem[]>(`/search/type?keyword=a&type=topic_hashtags&${next}`);
    const { topic_hashtags } = reply.data as unknown as { topic_hashtags: TopicItem[] };
    expect(topic_hashtags.length).toBeLessThanOrEqual(3);
    ids.push(...topic_hashtags.map(({ id }) => id));
    next = reply.meta?.next ?? '';
  }
  expect(ids.length).toBeGreaterThan(20);
  expect(new Set(ids).size).toBe(ids.length);
});

it.each([
  ['/v1.2/moderators/suggest?type=1', 10],
  ['/v1.2/moderators/suggest?type=2', 10],
  ['/v1.2/hash-tags?position=list&limit=20', 20],
  ['/v1.2/hash-tags/topics?hash_tag_id=3&limit=20', 20],
])('%s has a second page', async (path, size) => {
  await app.signIn('0900000004');
  const first = await app.get<{ id: number }[]>(path);
  const second = await app.get<{ id: number }[]>(`${path}&${first.meta?.next}`);
  expect(first.data).toHaveLength(size);
  expect(second.data.length).toBeGreaterThan(0);
  expect(second.meta?.next).toBe('');
  const ids = [...first.data, ...second.data].map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
});

it('paying for a trial lesson on the payment page books it', async () => {
  await app.signIn('emma@tavo.example');
  const { data: times } = await app.get<number[]>('/v1.2/topic-registrations/booking-times?moderator_id=502');
  const topic_registration_info = { hash_tag_id: 2, topic_id: 22, moderator_id: 502, start_time: times[3] };
  const order = { nonce: '1', package_id: 31, payment_method: 10, topic_registration_info };
  const { data: purchase } = await app.post<PurchaseReply>('/v1.2/payment/purchase-plan', order);
  const blocks = async () =>
    (await app.get<UIBlock[]>('/v1.2/configurations/ui-blocks?source=get_started')).data.map(({ type }) => type);
  expect(await blocks()).toEqual(['pending_purchase']);

  const page = await (await fetch(purchase.payment_url)).text();
  const link = /formaction="([^"]*outcome=paid)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
  const result = await fetch(service.url + link, { method: 'POST' });
  expect(result.url).toContain('result');
  expect(await blocks()).toEqual(['registered_topics']);
});

it.each([
  ['0900000001', 1, []],
  ['bella@tavo.example', 2, []],
  ['chai@tavo.example', 3, []],
  ['0900000004', 4, []],
  ['emma@tavo.example', 5, []],
  ['0900000006', 6, ['registered_topics']],
])('%s is on path %i and has nothing left to tell', async (signIn, flow, started) => {
  await app.signIn(signIn);
  const { data: user } = await app.get<UserRecord>('/v1.2/users/me');
  expect(user).toMatchObject({ tutorial_flow: flow });
  expect(user.lang ?? null).toBeNull();
  expect((await app.get('/v1.2/users/missing-information')).data).toEqual([]);
  const { data: blocks } = await app.get<UIBlock[]>('/v1.2/configurations/ui-blocks?source=get_started');
  expect(blocks.map(({ type }) => type)).toEqual(started);
});
