import type { Browser } from '@playwright/test';

import { openAs } from '../../e2e/openAs.ts';
import { Service } from '../../e2e/service.ts';
import type { TopicItem } from '../../src/core/model/records.ts';
import { scrolled } from './scrolled.ts';

const TOPICS = 500;
const LEARNER = '0900000004';
const SCREENS = { phone: { width: 390, height: 844 }, tablet: { width: 1180, height: 820 } };
const PARAMS = JSON.stringify({ id: 4, code: 'Work', hashtagCount: TOPICS, image: '' });

/** A hashtag's page with far more topics than the service has. */
export async function hashtag(browser: Browser): Promise<string[]> {
  const service = await Service.start();
  const reply = await fetch(`${service.url}/sandbox/as`, {
    method: 'POST',
    body: JSON.stringify({ learner: LEARNER, path: '/v1.2/hash-tags/topics?hash_tag_id=4' }),
  });
  const { data } = (await reply.json()) as { data: TopicItem[] };
  const topics = Array.from({ length: TOPICS }, (_, at) => ({ ...data[at % data.length], id: at + 1 }));
  const figures: string[] = [];
  for (const [name, viewport] of Object.entries(SCREENS)) {
    const figure = await scrolled(browser, service, {
      title: `Hashtag of ${TOPICS} topics on a ${name}`,
      testId: 'hashtagTopics',
      viewport,
      async open(page) {
        await openAs(page, LEARNER);
        await service.fault({ path: '/hash-tags/topics', status: 200, body: { error_code: 0, data: topics } });
        await page.goto(`/workbench/ListHashtagScreen?${PARAMS}`);
        await page.getByText('What do you do?').first().waitFor();
      },
    });
    figures.push(figure);
  }
  await service.close();
  return figures;
}
