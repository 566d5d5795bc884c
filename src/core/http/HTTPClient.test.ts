import { AxiosError, type AxiosInstance } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { clear, loadString, saveString, StorageKey } from '@/platform/storage';

import { session } from '../session/session';
import { HTTPClient } from './HTTPClient';
import { RefreshTokenController } from './RefreshTokenController';

const { ACCESS_TOKEN, REFRESH_TOKEN } = StorageKey;

type Answer = { status: number; data?: unknown } | 'no answer';

const refusal = (status: number, error_code = 1, message = 'No.') => ({ status, data: { error_code, message } });

/** What the service does with a request that carries this token. */
let serve: (token: string) => Answer;
/** What it answers to a refresh. */
let renew: () => Promise<unknown>;
let sent: string[];
let refused: string[];
let refreshes: number;

function failure(answer: Answer, config: object): AxiosError {
  if (answer === 'no answer') return new AxiosError('Network Error', 'ERR_NETWORK', config as never);
  return new AxiosError('Failed', undefined, config as never, undefined, { ...answer, config } as never);
}

function makeClient(): HTTPClient {
  const post = () => {
    refreshes++;
    return renew();
  };
  const refresher = new RefreshTokenController({ post } as unknown as AxiosInstance);
  const client = new HTTPClient('http://service', 1000, ACCESS_TOKEN, REFRESH_TOKEN, refresher);
  client.getIsAuthorized = () => true;
  client.refreshTokenCallback = (token) => refused.push(token);
  client.instance.defaults.adapter = async (config) => {
    const token = String(config.headers.get('Authorization') ?? '');
    sent.push(token);
    const answer = serve(token);
    if (answer === 'no answer' || answer.status >= 400) throw failure(answer, config);
    return { ...answer, data: answer.data, statusText: '', headers: {}, config };
  };
  return client;
}

const newTokens = () => Promise.resolve({ data: { data: { access_token: 'new', refresh_token: 'newer' } } });

beforeEach(() => {
  vi.useFakeTimers();
  clear();
  session.start({ access_token: 'old', refresh_token: 'r' });
  [sent, refused, refreshes] = [[], [], 0];
  serve = (token) => (token === 'Bearer new' ? { status: 200, data: { error_code: 0, data: 'yes' } } : refusal(401));
  renew = newTokens;
});
afterEach(() => void vi.useRealTimers());

test('requests that fail together share one refresh, and every one succeeds', async () => {
  const client = makeClient();
  const replies = await Promise.all([client.get('/a'), client.post('b', { x: 1 }), client.get('/c')]);
  expect(replies.map(({ data }) => data)).toEqual(['yes', 'yes', 'yes']);
  expect([refreshes, loadString(REFRESH_TOKEN), refused]).toEqual([1, 'newer', []]);
});

test.each([
  ['a refusal ends the session', { response: refusal(401) }, ['old']],
  ['a broken service ends none', { response: refusal(503) }, []],
  ['silence ends none', { message: 'timeout' }, []],
])('a refresh that fails: %s', async (_, error, ended) => {
  renew = () => Promise.reject(error);
  await expect(makeClient().get('/a')).rejects.toMatchObject({ cause: { errorCode: 500 } });
  expect([refused, loadString(ACCESS_TOKEN)]).toEqual([ended, 'old']);
});

test('a refresh that ends after a sign-out stores nothing', async () => {
  let finish = () => {};
  renew = () => new Promise((resolve) => (finish = () => resolve(newTokens())));
  const request = makeClient().get('/a');
  request.catch(() => undefined);
  await vi.waitFor(() => expect(refreshes).toBe(1));
  session.end();
  finish();
  await expect(request).rejects.toThrow();
  expect([loadString(ACCESS_TOKEN), refused]).toEqual(['', []]);
});

test('a 403 ends the session of the refused token, a 401 without a refresh token too', async () => {
  serve = () => refusal(403);
  await expect(makeClient().get('/a')).rejects.toMatchObject({ cause: { errorCode: 500 } });
  serve = () => refusal(401, 1, 'Who are you?');
  saveString(REFRESH_TOKEN, '');
  await expect(makeClient().get('/a')).rejects.toThrow('Who are you?');
  expect([refused, refreshes]).toEqual([['old', 'old'], 0]);
});

test('a busy learner’s 401 is an ordinary refusal', async () => {
  serve = () => refusal(401, 120, 'Busy');
  await expect(makeClient().post('/a')).rejects.toMatchObject({ message: 'Busy', cause: { errorCode: 120 } });
  expect(refreshes).toBe(0);
});

test('a request without an answer goes out again, and a replayed 401 does not start over', async () => {
  const answers: Answer[] = ['no answer', 'no answer', { status: 200, data: { error_code: 0, data: 1 } }];
  serve = () => answers.shift()!;
  const reply = makeClient().get('/a');
  await vi.advanceTimersByTimeAsync(4000);
  expect(await reply).toMatchObject({ data: 1 });
  expect(sent).toHaveLength(3);

  serve = () => refusal(401);
  await expect(makeClient().get('/a')).rejects.toThrow('No.');
  expect(refreshes).toBe(1);
});
