import type { Browser } from '@playwright/test';

import { openAs } from '../../e2e/openAs.ts';
import { Service } from '../../e2e/service.ts';
import { scrolled } from './scrolled.ts';

const WORDS = 1000;
const LEARNER = '0900000004';
const SCREENS = { phone: { width: 390, height: 844 }, tablet: { width: 1180, height: 820 } };

/** A large word book. It comes in one page: how fast the service answers isn't measured here. */
export async function words(browser: Browser): Promise<string[]> {
  const service = await Service.start();
  await service.control('learner', { learner: LEARNER, words: WORDS });
  await service.control('pages', { size: WORDS });
  const reply = await fetch(`${service.url}/sandbox/as`, {
    method: 'POST',
    body: JSON.stringify({ learner: LEARNER, path: `/v1.2/vocabularies/current?limit=${WORDS}` }),
  });
  const { data } = (await reply.json()) as { data: { vocabulary: string }[] };
  const figures: string[] = [];
  for (const [name, viewport] of Object.entries(SCREENS)) {
    const figure = await scrolled(browser, service, {
      title: `${data.length} words on a ${name}`,
      testId: 'allWords',
      viewport,
      async open(page) {
        await openAs(page, LEARNER);
        await service.fault({ path: '/vocabularies/current', status: 200, body: { error_code: 0, data } });
        await page.goto('/workbench/VocabScreen');
        await page.getByText(data[0]!.vocabulary).first().waitFor();
      },
    });
    figures.push(figure);
  }
  await service.close();
  return figures;
}
