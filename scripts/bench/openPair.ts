import type { Browser, Page } from '@playwright/test';

import { openAs } from '../../e2e/openAs.ts';
import type { Service } from '../../e2e/service.ts';

const LEARNER = '0900000004';
/** It has slides. */
const TOPIC = 11;

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

interface Pair {
  learner: Page;
  /** Calls the learner into a lesson with all that it can have at once: both cameras, slides, and the chat open. */
  openLesson: () => Promise<void>;
}

/** A learner, and a teacher at a page of their own. */
export async function openPair(browser: Browser, service: Service): Promise<Pair> {
  const options = { baseURL: service.url, locale: 'en-US' };
  const learner = await browser.newPage({ ...options, viewport: { width: 390, height: 844 } });
  const teacher = await browser.newPage(options);
  await teacher.goto('/teacher');
  await openAs(learner, LEARNER);

  async function openLesson(): Promise<void> {
    await service.control('teacher', { do: 'offer', learner: LEARNER, topic_id: TOPIC });
    await press(learner, 'Accept');
    await press(teacher, /^Accept/);
    await learner.getByRole('button', { name: 'Ok', exact: true }).click();
    await learner.waitForFunction(() => {
      const videos = [...document.querySelectorAll('video')];
      return videos.length === 2 && videos.every(({ currentTime }) => currentTime > 0);
    });
    await learner.frameLocator('iframe').getByRole('button', { name: 'Next slide' }).waitFor();
    await press(learner, /^Chat/);
    await learner.getByRole('dialog', { name: 'Chat' }).getByRole('textbox').waitFor();
  }
  return { learner, openLesson };
}
