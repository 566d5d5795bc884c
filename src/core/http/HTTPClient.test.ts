/*
 * Checks how `HTTPClient` deals with refused tokens, lost answers and a change of learner, with a
 * function in place of the network. `serve` answers a request by the token it carries, and `renew`
 * answers the refresh that a 401 sets off. Client and tests work on the same session and storage,
 * so a test can end or renew the session in the middle of a request. The outcome is read from
 * `sent`, `refused` and `refreshes`, which are reset before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { clear, loadString, saveString, StorageKey } from '@/platform/storage';

import { $notifier, shownNotice } from '../notices';
import { session } from '../session/session';
import { replyTo } from './Envelope';
import { HTTPClient } from './HTTPClient';
import { forgetQuestions } from './questions';
import { RefreshTokenController } from './RefreshTokenController';
import { type HttpReply, Silence } from './transport';

const { ACCESS_TOKEN, REFRESH_TOKEN } = StorageKey;

const refusal = (status: number, error_code = 1, message = 'No.') => ({ status, body: { error_code, message } });
const success = (data: unknown) => ({ status: 200, body: { error_code: 0, data } });

/** What the service does with a request that carries this token. */
let serve: (token?: string) => HttpReply | Silence;
/** What it answers to a refresh. */
let renew: () => Promise<HttpReply>;
let sent: (string | undefined)[];
let refused: string[];
let refreshes: number;

/**
 * Each client gets a refresher of its own, so two clients in one test act like two tabs with the
 * session and the storage in common.
 */
function makeClient(): HTTPClient {
  const refresher = new RefreshTokenController(() => {
    refreshes++;
    return renew();
  });
  const client = new HTTPClient('http://service', 1000, ACCESS_TOKEN, REFRESH_TOKEN, refresher);
  client.getIsAuthorized = () => true;
  client.refreshTokenCallback = (token) => refused.push(token);
  client.transport = async ({ headers: { Authorization } }) => {
    sent.push(Authorization);
    const answer = serve(Authorization);
    if (answer instanceof Silence) throw answer;
    return answer;
  };
  return client;
}

const newTokens = async () => success({ access_token: 'new', refresh_token: 'newer' });

// With these defaults a request goes out with `old`, gets a 401, refreshes and succeeds with
// `new`. Tests replace only the step they are about.
beforeEach(() => {
  vi.useFakeTimers();
  clear();
  session.start({ access_token: 'old', refresh_token: 'r' });
  [sent, refused, refreshes] = [[], [], 0];
  serve = (token) => (token === 'Bearer new' ? success('yes') : refusal(401));
  renew = newTokens;
});
afterEach(() => void vi.useRealTimers());

test('requests that fail together share one refresh, and every one succeeds', async () => {
  const client = makeClient();
  const replies = await Promise.all([client.get('/a'), client.post('b', { x: 1 }), client.get('/c')]);
  expect(replies.map((reply) => replyTo(reply).data)).toEqual(['yes', 'yes', 'yes']);
  expect([refreshes, loadString(REFRESH_TOKEN), refused]).toEqual([1, 'newer', []]);
});

test.each([
  ['a refusal ends the session', refusal(401), ['old']],
  ['a success without tokens too', success(null), ['old']],
  ['a broken service ends none', refusal(503), []],
  ['a busy service ends none', refusal(429), []],
  ['silence ends none', new Silence('timeout'), []],
])('a refresh that fails: %s', async (_, answer, ended) => {
  renew = async () => {
    if (answer instanceof Silence) throw answer;
    return answer;
  };
  // The code is 500 whether or not the session has ended, so only `refused` tells the cases apart.
  // `old` stays stored because the callback here just records.
  await expect(makeClient().get('/a')).rejects.toMatchObject({ cause: { errorCode: 500 } });
  expect([refused, loadString(ACCESS_TOKEN)]).toEqual([ended, 'old']);
});

test('a refresh that ends after a sign-out stores nothing, and a tab that waited for it asks for none', async () => {
  let finish = () => {};
  renew = () => new Promise((resolve) => (finish = () => resolve(newTokens())));
  const requests = Promise.allSettled([makeClient().get('/a'), makeClient().get('/b')]);
  // The sign-out has to come while the refresh is still under way.
  await vi.waitFor(() => expect(refreshes).toBe(1));
  session.end();
  finish();
  expect((await requests).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect([loadString(ACCESS_TOKEN), refused, refreshes]).toEqual(['', [], 1]);
});

test.each([
  ['the others go on with its tokens', [], ['fulfilled', 'fulfilled']],
  ['the next one tries where it got none', [refusal(503)], ['rejected', 'fulfilled']],
])('of several tabs one refreshes, and %s', async (_, failures, outcomes) => {
  // With a 503 in front, the first client uses it up and fails, and the second gets the tokens:
  // two refreshes. Without it, one refresh serves both.
  const answers = [...failures, await newTokens()];
  renew = async () => answers.shift() ?? refusal(401);
  const replies = await Promise.allSettled([makeClient().get('/a'), makeClient().get('/b')]);
  expect(replies.map(({ status }) => status)).toEqual(outcomes);
  expect([refreshes, refused, loadString(REFRESH_TOKEN)]).toEqual([failures.length + 1, [], 'newer']);
});

test.each([
  ['waits for its next attempt', new Silence('unknown')],
  ['is refused', refusal(401)],
])('a request that %s is not sent again for the next learner', async (_, answer) => {
  // The learner changes while the request is on its way. After silence the client notices once its
  // pause of 2 seconds is over, after a 401 before it would refresh.
  serve = () => {
    session.end();
    session.start({ access_token: 'other', refresh_token: 'o' });
    return answer;
  };
  const request = makeClient().post('/purchase');
  // The request fails while the timers advance, before `rejects` listens; without this handler the
  // rejection would count as unhandled.
  request.catch(() => undefined);
  await vi.advanceTimersByTimeAsync(3000);
  await expect(request).rejects.toThrow();
  expect([sent, refreshes, loadString(ACCESS_TOKEN)]).toEqual([['Bearer old'], 0, 'other']);
});

test.each([
  ['done', success('Cancelled')],
  ['refused', refusal(400)],
  ['lost', new Silence('broken')],
])('what was %s for one learner is not told to the next', async (_, answer) => {
  serve = () => {
    session.end();
    return answer;
  };
  const failure: unknown = await makeClient()
    .post('/cancel')
    .catch((error: unknown) => error);
  // Success, refusal and silence all arrive here as `SessionOver`, for which the notifier shows
  // nothing.
  $notifier.errorMessage(failure);
  expect(shownNotice.get()).toBeUndefined();
});

test.each([0, 1])('tokens that another tab renewed meanwhile count, after %i refreshes of our own', async (own) => {
  const refuse = () => {
    session.renew({ access_token: 'new', refresh_token: 'newer' });
    return refusal(401);
  };
  // With 0 the tokens change during the request, so the client sees another access token and
  // repeats the request without a refresh. With 1 they change during the refresh, whose 401 must
  // then not end the session.
  if (own) renew = async () => refuse();
  else serve = (token) => (token === 'Bearer new' ? success('yes') : refuse());
  expect(await makeClient().get('/a')).toMatchObject({ data: 'yes' });
  expect([refreshes, refused, loadString(REFRESH_TOKEN)]).toEqual([own, [], 'newer']);
});

test('a 403 ends the session of the refused token, a 401 without a refresh token too', async () => {
  serve = () => refusal(403);
  await expect(makeClient().get('/a')).rejects.toMatchObject({ cause: { errorCode: 500 } });
  serve = () => refusal(401, 1, 'Who are you?');
  // With nothing to refresh with, the callback still hears of `old`, but the caller gets the
  // service's own message.
  saveString(REFRESH_TOKEN, '');
  await expect(makeClient().get('/a')).rejects.toThrow('Who are you?');
  expect([refused, refreshes]).toEqual([['old', 'old'], 0]);
});

test('a busy learner’s 401 is an ordinary refusal', async () => {
  serve = () => refusal(401, 120, 'Busy');
  await expect(makeClient().post('/a')).rejects.toMatchObject({ message: 'Busy', cause: { errorCode: 120 } });
  expect(refreshes).toBe(0);
});

test.each(['post', 'put', 'patch', 'delete'] as const)('a %s whose answer got lost is told at once', async (method) => {
  serve = () => new Silence('broken');
  await expect(makeClient()[method]('/booking')).rejects.toThrow();
  // The change may have arrived, so a second attempt could carry it out twice.
  expect(sent).toHaveLength(1);
});

test('a question whose answer got lost is asked again', async () => {
  const answers = [new Silence('broken'), success(1)];
  serve = () => answers.shift()!;
  const reply = makeClient().get('/a');
  await vi.advanceTimersByTimeAsync(2000);
  expect(await reply).toMatchObject({ data: 1 });
});

test('who asks what is just being asked gets the same answer, unless something has changed since', async () => {
  const client = makeClient();
  // The answer is the number of the request: equal numbers mean one shared request, a higher one
  // that the service was asked again.
  serve = () => success(sent.length);
  const ask = async (meanwhile?: () => unknown) => {
    const first = client.get('/me');
    await meanwhile?.();
    return (await Promise.all([first, client.get('/me')])).map(({ data }) => data);
  };
  expect(await ask()).toEqual([1, 1]);
  expect(await client.get('/me')).toMatchObject({ data: 2 });
  const changes = [
    () => client.patch('/me'),
    () => session.renew({ access_token: 'of somebody else', refresh_token: 'r' }),
    forgetQuestions,
    () => vi.advanceTimersByTime(2000),
  ];
  for (const change of changes) {
    const [before, after] = await ask(change);
    expect(after).toBeGreaterThan(before as number);
  }
});

test('a request without an answer goes out again, and a replayed 401 does not start over', async () => {
  const answers = [new Silence('unknown'), new Silence('unknown'), success(1)];
  serve = () => answers.shift()!;
  const reply = makeClient().get('/a');
  // Two silent attempts, each followed by a pause of 2 seconds, put the third at 4000 ms.
  await vi.advanceTimersByTimeAsync(4000);
  expect(await reply).toMatchObject({ data: 1 });
  expect(sent).toHaveLength(3);

  // `new` is refused here as well. The replay hands back that second 401; if it refreshed again,
  // this would never end.
  serve = () => refusal(401);
  await expect(makeClient().get('/a')).rejects.toThrow('No.');
  expect(refreshes).toBe(1);
});
