import type { Page } from '@playwright/test';

/**
 * The service's next answer from there gets lost, though it has done its work. What the local service itself loses, a
 * browser asks for again.
 */
export const loseAnswer = (page: Page, path: string): Promise<unknown> =>
  page.route(`**${path}`, (route) => route.fetch().then(() => route.abort()), { times: 1 });
