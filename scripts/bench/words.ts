import { openAs } from '../../e2e/openAs.ts';
import { scrolled } from './scrolled.ts';
import type { Stage } from './Stage.ts';

const WORDS = 1000;
const LEARNER = '0900000004';
const SCREENS = { phone: { width: 390, height: 844 }, tablet: { width: 1180, height: 820 } };

/** A large word book, whose pages come while it is scrolled. */
export async function words(stage: Stage): Promise<string[]> {
  const [browser, service] = await Promise.all([stage.launch(), stage.serve()]);
  await service.control('learner', { learner: LEARNER, words: WORDS });
  const figures: string[] = [];
  for (const [name, viewport] of Object.entries(SCREENS)) {
    const figure = await scrolled(stage, browser, service, {
      title: `Word book of ${WORDS} words on a ${name}`,
      testId: 'allWords',
      viewport,
      async open(page) {
        await openAs(page, LEARNER);
        await page.goto('/workbench/VocabScreen');
      },
    });
    figures.push(figure);
  }
  return figures;
}
