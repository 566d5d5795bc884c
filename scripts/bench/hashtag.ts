/*
 * Shows a hashtag page of 500 topics on a phone and on a tablet, and lets `scrolled` measure each.
 * The topics that the service has for this learner are fetched once and repeated up to that
 * number. `open` then sets them as the answer to the page's own request.
 */
import { openAs } from '../../e2e/openAs.ts';
import type { TopicItem } from '../../src/core/model/records.ts';
import { scrolled } from './scrolled.ts';
import type { Stage } from './Stage.ts';

const TOPICS = 500;
const LEARNER = '0900000004';
const SCREENS = { phone: { width: 390, height: 844 }, tablet: { width: 1180, height: 820 } };
/** The learner's home asks for topics, too, but for none of this one's. */
const HASHTAG = 5;
const PATH = `/hash-tags/topics?hash_tag_id=${HASHTAG}`;
const PARAMS = JSON.stringify({ id: HASHTAG, code: 'People', hashtagCount: TOPICS, image: '' });

/** A hashtag's page with far more topics than the service has. */
export async function hashtag(stage: Stage): Promise<string[]> {
  const [browser, service] = await Promise.all([stage.launch(), stage.serve()]);
  const reply = await fetch(`${service.url}/sandbox/as`, {
    method: 'POST',
    body: JSON.stringify({ learner: LEARNER, path: `/v1.2${PATH}` }),
  });
  const { data } = (await reply.json()) as { data: TopicItem[] };
  // Goes round the service's topics: of 12, the thirteenth would be the first again. Each gets an
  // id of its own, 1 to 500, so that repeated topics stay distinct.
  const topics = Array.from({ length: TOPICS }, (_, at) => ({ ...data[at % data.length], id: at + 1 }));
  const figures: string[] = [];
  for (const [name, viewport] of Object.entries(SCREENS)) {
    const figure = await scrolled(stage, browser, service, {
      title: `Hashtag of ${TOPICS} topics on a ${name}`,
      testId: 'hashtagTopics',
      viewport,
      async open(page) {
        await openAs(page, LEARNER);
        // Must be set before the page asks for its topics.
        await service.fault({ path: `${PATH}*`, status: 200, body: { error_code: 0, data: topics } });
        await page.goto(`/workbench/ListHashtagScreen?${PARAMS}`);
      },
    });
    figures.push(figure);
  }
  return figures;
}
