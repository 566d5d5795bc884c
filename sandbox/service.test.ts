import { describe, expect, it } from 'vitest';

import type { Tokens, UserRecord } from '../src/core/model/records.ts';
import { app, service } from './testService.ts';

const refresh = (refresh_token: string) => app.post<Tokens>('/v1.2/auth/refresh-token', { refresh_token });
const me = () => app.get<UserRecord>('/v1.2/users/me');
const requests = async () =>
  (await (await fetch(`${service.url}/sandbox/requests`)).json()) as { path: string; body: object }[];

describe('a session', () => {
  it.each([
    ['0900000001', '+66', 'Linh'],
    ['900000004', '+84', 'Minh'],
    ['Chai@tavo.example', '+84', 'Chai'],
  ])('starts for %s with the phone code %s', async (email_phone, phone_code, name) => {
    const login = await app.post<{ user: UserRecord }>('/v1.2/auth/login', {
      email_phone,
      phone_code,
      password: 'tavo-practice',
    });
    expect(login.data.user.name).toBe(name);
  });

  it('refuses a wrong password as a bad request, since a 401 would make the app refresh its tokens', async () => {
    const login = await app.post('/v1.2/auth/login', {
      email_phone: '0900000001',
      phone_code: '+84',
      password: 'wrong-one',
    });
    expect(login).toMatchObject({ status: 400, error_code: 113, message: expect.stringContaining('password') });
  });

  it('takes a refresh token until the new pair is used, and ends when it is revoked', async () => {
    const first = await app.signIn('0900000001');
    await app.post('/sandbox/session', { learner: '0900000001', do: 'expire' });
    expect(await me()).toMatchObject({ status: 401, error_code: 401 });

    const [one, other] = await Promise.all([refresh(first.refresh_token), refresh(first.refresh_token)]);
    expect(other.data).toEqual(one.data);
    app.token = one.data.access_token;
    expect((await me()).data.name).toBe('Linh');
    expect((await refresh(first.refresh_token)).status).toBe(401);

    await app.post('/sandbox/session', { learner: '0900000001', do: 'revoke' });
    expect((await me()).status).toBe(401);
    expect((await refresh(one.data.refresh_token)).status).toBe(401);
  });

  it('ends with the logout', async () => {
    const { refresh_token } = await app.signIn('emma@tavo.example');
    await app.post('/v1.2/auth/logout', { device_id: '', refresh_token });
    expect((await me()).status).toBe(401);
  });
});

describe('signing up', () => {
  it('with a phone number needs the code, and makes one account however often it is sent', async () => {
    const request = { email_phone: '912345678', phone_code: '+84', password: 'long-enough' };
    const { data } = await app.post<{ request_id: string }>('/v1.2/auth/signup', request);
    const verify = (code: string) => app.post<{ token: Tokens }>('/v1.2/auth/verify-signup', { ...data, code });
    expect(await verify('000000')).toMatchObject({ status: 400, error_code: 111 });
    app.token = (await verify('123456')).data.token.access_token;
    expect((await me()).data).toMatchObject({ phone: '0912345678', tutorial_flow: 6 });
    const { id } = (await me()).data;
    app.token = (await verify('123456')).data.token.access_token;
    expect((await me()).data.id).toBe(id);
    await app.post('/v1.2/auth/verify-auth', data);
    expect((await verify('123456')).error_code).toBe(110);
    expect((await app.get('/v1.2/users/missing-information')).data).toContain('name');
  });
});

describe('what the service checks', () => {
  it.each([
    ['POST', '/v1.2/auth/login', { email_phone: { $: 1 }, password: [] }, 400],
    ['POST', '/v1.1/relation/favorite-moderator/favorite', { moderator_id: 'x' }, 400],
    ['POST', '/v1.1/relation/moderators/list-status', { moderator_ids: 7 }, 400],
    ['GET', '/v1.2/topics/abc', undefined, 400],
    ['GET', '/v1.2/no/such/thing', undefined, 404],
  ])('%s %s with bad input is refused and harms nothing', async (method, path, body, status) => {
    await app.signIn('0900000004');
    const reply = await app.send(method, path, body);
    expect(reply.status).toBe(status);
    expect(reply.message).toBeTruthy();
    expect((await me()).data.name).toBe('Minh');
  });

  it('keeps purchases, conversations and practices to their owner', async () => {
    await app.signIn('0900000004');
    const { data: bought } = await app.post<{ id: number }>('/v1.2/payment/purchase', {
      package_id: 12,
      payment_method: 1,
    });
    const { data: chat } = await app.get<{ support_channel_id: string }>('/v1.1/chat/channels/summary');
    const paths = [
      `/v1.2/payment/purchased-packages/${bought.id}`,
      `/v1.1/chat/channels/messages?channel_id=${chat.support_channel_id}`,
    ];
    for (const path of paths) expect((await app.get(path)).status).toBe(200);
    await app.signIn('0900000001');
    for (const path of paths) expect((await app.get(path)).status).toBe(400);
  });
});

describe('the controls', () => {
  it('lose an answer, but not the work, of the request that is meant', async () => {
    await app.signIn('0900000004');
    await app.post('/sandbox/faults', { path: '/relation/stats/*', status: 503 });
    await app.post('/sandbox/faults', { path: '/relation/friends/me?keyword=*', status: 503 });
    await app.post('/sandbox/faults', { path: '/relation/friend-requests/create', lost: true });
    await expect(app.post('/v1.1/relation/friend-requests/create', { id: 1112 })).rejects.toThrow();
    expect((await app.get('/v1.1/relation/stats/1112')).status).toBe(503);
    expect((await app.get('/v1.1/relation/stats/1112')).data).toMatchObject({ status: 0 });
    expect((await app.get('/v1.1/relation/friends/me')).status).toBe(200);
    expect((await app.get('/v1.1/relation/friends/me?keyword=m')).status).toBe(503);
  });

  it('refuse, drop and delay the next requests, and no more', async () => {
    await app.signIn('0900000001');
    await app.post('/sandbox/faults', { method: 'GET', path: '/v1.2/users/me', status: 503, times: 2 });
    expect((await me()).status).toBe(503);
    expect((await me()).status).toBe(503);
    expect((await me()).status).toBe(200);
    await app.post('/sandbox/faults', { path: '/users/*', drop: true });
    await expect(me()).rejects.toThrow();
    expect((await me()).status).toBe(200);
  });

  it('tell what the app has sent, and sign a learner in without the app', async () => {
    const { access_token } = (await app.post('/sandbox/session', {
      learner: '0900000001',
      do: 'start',
    })) as unknown as Tokens;
    app.token = access_token;
    expect((await me()).data.name).toBe('Linh');
    await app.signIn('0900000004');
    const seen = await requests();
    expect(seen).toHaveLength(2);
    expect(seen[1]).toMatchObject({ path: '/v1.2/auth/login', body: { email_phone: '0900000004' }, status: 200 });
  });

  it('begin a new world, which hears nothing of what the earlier one still had under way', async () => {
    await app.signIn('0900000001');
    await app.post('/sandbox/teacher', { auto: false });
    await app.post('/sandbox/faults', { path: '/users/me', status: 503, times: 9 });
    await app.post('/sandbox/faults', { path: '/auth/logout', delayMs: 100 });
    const late = app.post('/v1.2/auth/logout');
    await app.get('/ping');

    await app.post('/sandbox/reset');
    await late;
    expect(await requests()).toEqual([]);
    expect((await me()).status).toBe(401);
    expect(await app.post('/sandbox/teacher')).toMatchObject({ auto: true });
  });
});
