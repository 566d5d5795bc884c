import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';

import { PaymentStatus } from '../src/core/model/enums.ts';
import type {
  Audience,
  Goal,
  PaymentMethodInfo,
  PurchaseReply,
  RegisteredTopic,
  ReportReason,
  Tokens,
  UIBlock,
  UserRecord,
} from '../src/core/model/records.ts';
import { phoneCodes } from '../src/platform/phoneCodes/index.ts';
import { app, service } from './testService.ts';

interface Check {
  next_action: string;
  request_id: string;
}

const me = async () => (await app.get<UserRecord>('/v1.2/users/me')).data;
const started = async () => (await app.get<UIBlock[]>('/v1.2/configurations/ui-blocks?source=get_started')).data;
const types = async () => (await started()).map(({ type }) => type);
const lessons = async () => (await app.get<RegisteredTopic[]>('/v1.2/topic-registrations')).data;

async function signUpByPhone(): Promise<void> {
  const request = { email_phone: '912345678', phone_code: '+84', password: 'long-enough' };
  const { data } = await app.post<Check>('/v1.2/auth/signup', request);
  const code = { request_id: data.request_id, code: '123456' };
  app.token = (await app.post<{ token: Tokens }>('/v1.2/auth/verify-signup', code)).data.token.access_token;
}

async function signUpByEmail(): Promise<void> {
  const request = { email_phone: 'new@tavo.example', password: 'long-enough' };
  app.token = (await app.post<{ token: Tokens }>('/v1.2/auth/signup-global', request)).data.token.access_token;
}

/** The first lesson of a learner from abroad, at a time that the teacher has free. */
async function firstLesson() {
  const { data: times } = await app.get<number[]>('/v1.2/topic-registrations/booking-times?moderator_id=501');
  return { hash_tag_id: 2, topic_id: 22, moderator_id: 501, start_time: times[2] };
}

it('a password counts as it was typed, with the spaces around it', async () => {
  const login = (password: string) =>
    app.post('/v1.2/auth/login', { email_phone: 'new@tavo.example', phone_code: '', password });
  await app.post('/v1.2/auth/signup-global', { email_phone: 'new@tavo.example', password: ' a secret ' });
  expect((await login('a secret')).error_code).toBe(113);
  expect((await login(' a secret ')).error_code).toBe(0);
});

it('goals differ by level, and a saved one is found again by its code', async () => {
  await signUpByEmail();
  const goals = async (level: number) =>
    (await app.get<Goal[]>(`/v1.2/users/preference-hashtags?temp_level=${level}`)).data;
  const [basic, advanced] = [await goals(1), await goals(3)];
  expect(advanced).not.toEqual(basic);
  const work = advanced.find(({ code }) => code === 'work');
  await app.send('PATCH', '/v1.2/users/update-profile', { temp_level: 3, preference_hashtags: [work?.id] });
  const saved = (await me()).preference_hashtags[0]?.code;
  expect(basic.some(({ code }) => code === saved)).toBe(true);
});

it('what a learner has to choose from, and why something is refused, can be read without English', async () => {
  await signUpByPhone();
  const ask = async <T>(path: string) => (await app.send<T>('GET', path, undefined, 'th')).data;
  const goals = [1, 2, 3].map((level) => ask<Goal[]>(`/v1.2/users/preference-hashtags?temp_level=${level}`));
  const scores = await ask<{ comments: { content: string }[] }[]>('/v1.1/rating/moderator/scores');
  const reasons = ['leave_room', 'room_issue'].map((group) =>
    ask<ReportReason[]>(`/v1.1/report/reasons?group=${group}`),
  );
  const login = { email_phone: '912345678', phone_code: '+84', password: 'another-one' };
  const refusal = await app.send('POST', '/v1.2/auth/login', login, 'th');
  const texts = [
    ...(await ask<Audience[]>('/v1.2/configurations/user-audiences')).map(({ name }) => name),
    ...(await Promise.all(goals)).flat().flatMap(({ title, description }) => [title, description]),
    ...scores.flatMap(({ comments }) => comments.map(({ content }) => content)),
    ...(await Promise.all(reasons)).flat().map(({ content }) => content),
    ...(await ask<PaymentMethodInfo[]>('/v1.2/payment/payment-methods')).map(({ name }) => name),
    refusal.message,
  ];
  expect(texts.length).toBeGreaterThan(50);
  expect(texts.filter((text) => !/\p{Script=Thai}/u.test(text ?? ''))).toEqual(['MoMo']);
});

it('a newcomer from Vietnam holds a lesson, has it once the team has called, and is on the next path', async () => {
  await signUpByPhone();
  await app.post('/sandbox/teacher', { auto: false });
  const choice = { hash_tag_id: 1, topic_id: 11, moderator_id: 501 };
  await app.post('/v1.2/topic-registrations/hash-tag/register-temp', choice);
  await app.post('/sandbox/trial', { learner: '0912345678', status: 5 });
  const [held] = await started();
  const info = held?.temp_topic_registration_config?.user_plan?.topic_registration_info;
  expect(info).toMatchObject({ topic_id: 11, status: 5 });

  const lesson = { moderator_id: 501, role: 'user', topic_hash_tag_id: info?.topic_hashtag_id };
  await app.post('/v1.2/rooms/hash-tag-request', lesson);
  await app.post('/sandbox/teacher', { do: 'offer' });
  const { data: room } = await app.get<{ id: string }>('/v1.2/rooms/current-calling');
  await app.post('/v1.2/rooms/accept', { room_id: room.id });
  await app.post('/sandbox/teacher', { do: 'join' });
  await app.post('/sandbox/teacher', { do: 'close' });
  expect((await me()).tutorial_flow).toBe(1);
  expect(await started()).toEqual([]);
});

describe('a newcomer from abroad', () => {
  const learner = 'new@tavo.example';
  const order = async (more: object = {}) => ({
    nonce: '1',
    package_id: 31,
    payment_method: 10,
    topic_registration_info: { ...(await firstLesson()), ...more },
  });
  const buy = (body: object) => app.post<PurchaseReply>('/v1.2/payment/purchase-plan', body);

  it('pays for one lesson, however often the order is sent, and it is booked', async () => {
    await signUpByEmail();
    expect(await types()).toEqual(['test_trial']);
    const wanted = await order();
    const { data: first } = await buy(wanted);
    expect((await buy(wanted)).data.id).toBe(first.id);
    expect((await buy({ ...wanted, nonce: '2' })).data.id).toBe(first.id);
    const [block] = await started();
    expect(block?.pending_purchase_config?.user_plan?.topic_registration_info.moderator_name).toBeTruthy();
    await app.post('/sandbox/purchase', { learner, status: PaymentStatus.SUCCESS });
    await app.post('/sandbox/purchase', { learner, status: PaymentStatus.SUCCESS });
    expect((await buy(wanted)).data).toMatchObject({ id: first.id, status: PaymentStatus.SUCCESS });
    expect(await types()).toEqual(['registered_topics']);
    expect(await lessons()).toHaveLength(1);
    await app.post('/sandbox/booking', { learner, starts_in: 60 });
    expect((await lessons())[0]?.buttons).toMatchObject([{ action: 'accept_calling' }]);
  });

  it('chooses anew when the time to pay is over, and pays for nothing that cannot be', async () => {
    await signUpByEmail();
    expect(await buy(await order({ start_time: 0 }))).toMatchObject({ status: 400, message: expect.any(String) });
    await buy(await order());
    await app.post('/sandbox/purchase', { learner, expires_in: 0 });
    expect(await types()).toEqual(['test_trial']);
    await app.post('/sandbox/trial', { learner, voucher: { code: 'TAVO20', value: 20 } });
    expect(await types()).toEqual(['voucher', 'test_trial']);
    expect((await app.get('/v1.2/payment/purchased-packages?status=1')).data).toEqual([]);
  });

  it('with a session left books at once, and the same lesson only once', async () => {
    await signUpByEmail();
    const methods = '/v1.2/topic-registrations/booking-methods?talking_type=1&moderator_id=501';
    expect((await app.get(methods)).data).toMatchObject({ next_action: 2, package_info: { id: 31 } });
    await app.post('/sandbox/learner', { learner, sessions_left: 1 });
    const lesson = await firstLesson();
    for (const _ of [1, 2]) {
      expect((await app.get(methods)).data).toEqual({ next_action: 1 });
      const reply = await app.post('/v1.2/topic-registrations/hash-tag/register-plan', lesson);
      expect(reply.data).toEqual({ next_action: 1 });
    }
    expect(await lessons()).toHaveLength(1);
  });
});

it('a voucher stands under "Get started" until it is taken away', async () => {
  await app.signIn('emma@tavo.example');
  await app.post('/sandbox/trial', { learner: 'emma@tavo.example', voucher: { code: 'TAVO20', value: 20 } });
  const user_voucher_config = { voucher_code: 'TAVO20', voucher_value: 20 };
  expect(await started()).toMatchObject([{ type: 'voucher', user_voucher_config }]);
  await app.post('/sandbox/trial', { learner: 'emma@tavo.example', voucher: null });
  expect(await started()).toEqual([]);
});

describe('codes from Firebase', () => {
  // The browser's side of the phone check asks the service that the build names.
  beforeAll(() => void vi.stubEnv('EXPO_PUBLIC_API_URL', service.url));
  afterAll(() => void vi.unstubAllEnvs());

  const proofOf = async (phone: string) => {
    const handle = await phoneCodes.send(phone);
    await expect(phoneCodes.confirm(handle, '000000')).rejects.toThrow('This code is not right.');
    return phoneCodes.confirm(handle, '123456');
  };

  it.each([
    ['/v1.2/auth/signup', '/v1.2/auth/verify-signup', { email_phone: '912345678', phone_code: '+84' }, '+84912345678'],
    [
      '/v1.1/auth/forgot-password',
      '/v1.2/auth/verify-forgot-password-otp',
      { email_phone: '+84900000004' },
      '+84900000004',
    ],
    [
      '/v1.2/auth/request-create-password',
      '/v1.2/auth/verify-create-password-otp',
      { email_phone: '0900000007', phone_code: '+84', user_id: 1007 },
      '+84900000007',
    ],
  ])('%s takes only the proof of that number', async (ask, verify, who, phone) => {
    await app.post('/sandbox/codes', { by: 'firebase' });
    const { data } = await app.post<Check>(ask, { ...who, password: 'long-enough' });
    expect(data.next_action).toBe('verify_phone_firebase');
    const confirm = async (code: string) => (await app.post(verify, { request_id: data.request_id, code })).error_code;
    expect(await confirm('123456')).toBe(111);
    expect(await confirm(await proofOf('+84987654321'))).toBe(111);
    expect(await confirm(await proofOf(phone))).toBe(0);
  });

  it.each(['0912345678', '+840912345678', '+84', '+999123456789'])('go to no number like %s', async (phone) => {
    await expect(phoneCodes.send(phone)).rejects.toThrow(phone);
  });

  it('fail with a sentence for the learner when the network does', async () => {
    await app.post('/sandbox/faults', { path: '/identity/codes', drop: true });
    await expect(phoneCodes.send('+84912345678')).rejects.toThrow('connection');
  });

  it('give way to those of the service with the next one sent', async () => {
    await app.post('/sandbox/codes', { by: 'firebase' });
    const request = { email_phone: '912345678', phone_code: '+84', password: 'long-enough' };
    const { data } = await app.post<Check>('/v1.2/auth/signup', request);
    await app.post('/sandbox/codes', { by: 'service' });
    const { data: again } = await app.post<Check>('/v1.2/auth/retry-signup', { request_id: data.request_id });
    expect(again).toEqual({ ...data, next_action: 'verify_phone_otp' });
  });
});

describe('an account made with Google', () => {
  it('gets a password once its number is confirmed', async () => {
    const login = (password: string) =>
      app.post('/v1.2/auth/login', { email_phone: '0900000007', phone_code: '+84', password });
    expect((await login('anything')).error_code).toBe(117);
    const { data: account } = await app.post<{ id: number }>('/v1.2/auth/social-with-phone', {
      email_phone: '0900000007',
      phone_code: '+84',
    });
    const wanted = { email_phone: '0900000007', phone_code: '+84', user_id: account.id, password: 'my own one' };
    const { data } = await app.post<Check>('/v1.2/auth/request-create-password', wanted);
    await app.post('/v1.2/auth/verify-create-password-otp', { request_id: data.request_id, code: '123456' });
    expect((await login('my own one')).error_code).toBe(0);
  });

  it('that is new has to confirm a phone number', async () => {
    const page = await (await fetch(`${service.url}/pages/social?provider=google`)).text();
    const [known, somebody] = [...page.matchAll(/value="([^"]+)"/g)].map(([, token]) => token);
    const enter = async (token?: string) => {
      const reply = await app.post<{ token: Tokens }>('/v1.2/auth/login-social', { type: 2, token });
      app.token = reply.data.token.access_token;
      return (await app.get('/v1.2/auth/need-verify-phone')).data;
    };
    expect(await enter(known)).toBe(false);
    expect((await me()).name).toBe('Trang');
    expect(await enter(somebody)).toBe(true);
    const number = { phone: '912345678', phone_code: '+84' };
    const { data } = await app.post<Check>('/v1.2/auth/request-verify-phone', number);
    await app.post('/v1.2/auth/verify-phone', { request_id: data.request_id, code: '123456' });
    expect(await me()).toMatchObject({ phone: '0912345678', tutorial_flow: 6 });
    expect((await app.get('/v1.2/auth/need-verify-phone')).data).toBe(false);
  });
});

it('a forgotten password changes once for each code, also when the answer was lost', async () => {
  const { data } = await app.post<Check>('/v1.1/auth/forgot-password', { email_phone: '+84900000004' });
  const code = { request_id: data.request_id, code: '123456' };
  const { data: reset } = await app.post<object>('/v1.2/auth/verify-forgot-password-otp', code);
  const change = async (password: string) =>
    (await app.post('/v1.1/auth/reset-password', { ...reset, password })).error_code;
  expect([await change('brand new'), await change('brand new'), await change('another one')]).toEqual([0, 0, 110]);
  const login = { email_phone: '0900000004', phone_code: '+84', password: 'brand new' };
  expect((await app.post('/v1.2/auth/login', login)).error_code).toBe(0);
});
