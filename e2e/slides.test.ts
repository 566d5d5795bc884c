/*
 * Plays the app around the slides page: it hears the page's messages, hands out a new token when
 * asked and notes each event in order. The session is ended after the first slide, so the change
 * to the next one needs that exchange.
 */
import { expect, test } from './test.ts';

const MINH = '0900000004';

test('slides go on when their token runs out in the middle of a lesson, and tell when they play', async ({
  page,
  service,
}) => {
  // Starts a new session for the learner at the service. It supplies both the token in the address
  // and the later replacement.
  const newToken = async () => {
    const reply = await page.request.post('/sandbox/session', { data: { learner: MINH, do: 'start' } });
    return ((await reply.json()) as { access_token: string }).access_token;
  };
  const told: string[] = [];
  await page.exposeFunction('newToken', newToken);
  await page.exposeFunction('note', (event: string) => void told.push(event));
  // As on a phone: the page has a window to itself, in which the app listens and answers.
  await page.addInitScript(() => {
    const app = window as unknown as { newToken: () => Promise<string>; note: (event: string) => void };
    window.addEventListener('message', async ({ data }) => {
      const { event } = JSON.parse(data as string) as { event: string };
      // Noted before the return below, so events that need no answer are recorded too.
      app.note(event);
      if (event !== 'refresh-token') return;
      const token = await app.newToken();
      window.postMessage(JSON.stringify({ event: 'new-access-token', data: { token } }), '*');
    });
  });

  await page.goto(`/pages/slides/?topic=11&api_token=${await newToken()}`);
  await expect(page.getByRole('heading', { name: 'My morning routine' })).toBeVisible();
  await service.session(MINH, 'expire');
  await page.getByRole('button', { name: 'Next slide' }).click();
  await expect(page.getByRole('heading', { name: 'routine' })).toBeVisible();
  await page.getByRole('button', { name: 'Listen' }).click();
  await expect.poll(() => told).toContain('media-playing');
  // In the middle of the sound: the next slide has one of its own.
  await page.getByRole('button', { name: 'Next slide' }).click();
  await expect.poll(() => told).toContain('media-closed');
  await page.getByRole('button', { name: 'Listen' }).click();
  const heard = ['media-playing', 'media-closed'];
  // The answer goes to the same window, so the listener hears its own "new-access-token" as well.
  // One exchange of tokens and two sounds make six entries, and a second request for a token would
  // break the equality.
  await expect.poll(() => told).toEqual(['refresh-token', 'new-access-token', ...heard, ...heard]);
});
