import type { Browser, Page } from '@playwright/test';

import { ROOMS } from '../../e2e/groupTalk.ts';
import { openAs } from '../../e2e/openAs.ts';
import type { Service } from '../../e2e/service.ts';
import type { Stage } from './Stage.ts';
import { longestOf, tasksDuring } from './tasks.ts';

/** Learners' ids. */
const HOST = 1004;
const OTHERS = { full: [1001, 1003, 1006, 1101, 1105, 1108, 1110], short: [1001] };
const ROOM = ROOMS.own;
const TALKS_FOR_MS = { full: 60_000, short: 1000 };
const BETWEEN_MESSAGES_MS = 1000;
/** As many messages come for one sticker. */
const MESSAGES = 3;
const STICKER = 103;
/** What the app does when a room opens isn't the talk. */
const RESTS_FOR_MS = { full: 5000, short: 200 };

/** Leads a learner into the room, where everybody speaks. */
async function enter(browser: Browser, service: Service, id: number): Promise<Page> {
  const ask = (who: number, path: string, more = {}) =>
    service.control('as', {
      id: who,
      method: 'POST',
      path: `/v1.2/community-rooms/${path}`,
      body: { community_room_id: ROOM, ...more },
    });
  const page = await browser.newPage({ baseURL: service.url, viewport: { width: 390, height: 844 }, locale: 'en-US' });
  await ask(id, 'join');
  await openAs(page, String(id));
  await page.goto('/workbench/GroupTalkScreen');
  await page.getByRole('button', { name: 'Chat', disabled: false }).waitFor();
  if (id === HOST) {
    await page.getByRole('button', { name: 'Turn on microphone' }).click();
  } else {
    await ask(HOST, 'speaking-invitations/create', { target_user_id: id });
    await ask(id, 'speaking-invitations/accept');
  }
  await page.getByRole('button', { name: 'Turn off microphone' }).waitFor();
  return page;
}

/** How long a minute of talk keeps a learner's taps waiting in a room of eight who speak, write and send stickers. */
export async function group(stage: Stage): Promise<string[]> {
  const [browser, service] = await Promise.all([stage.launch(), stage.serve()]);
  const others = OTHERS[stage.extent];
  const restsForMs = RESTS_FOR_MS[stage.extent];
  // Nobody else is to speak for those who have a page.
  await service.control('grouptalk', { lively: false });
  const host = await enter(browser, service, HOST);
  await host.waitForTimeout(restsForMs);
  const alone = await tasksDuring(browser, host, () => host.waitForTimeout(restsForMs));
  // What the others' pages do is not to be measured.
  const elsewhere = await stage.launch();
  await Promise.all(others.map((id) => enter(elsewhere, service, id)));
  await host.waitForTimeout(restsForMs);
  const tasks = await tasksDuring(browser, host, async () => {
    for (let number = 0; number < TALKS_FOR_MS[stage.extent] / BETWEEN_MESSAGES_MS; number++) {
      const say = (path: string, more: object) =>
        service.control('as', {
          id: others[number % others.length],
          method: 'POST',
          path: `/v1.1/chat/${path}`,
          body: { room_id: ROOM, nonce: String(number), ...more },
        });
      await say('messages', { message: `Message ${number}` });
      if (number % MESSAGES === 0) await say('emotions', { emotion_id: STICKER });
      await host.waitForTimeout(BETWEEN_MESSAGES_MS);
    }
  });
  const [longest, atRest] = [tasks, alone].map((all) => longestOf(all).toFixed(0));
  return [
    `A minute of talk among ${others.length + 1} blocks a group room for at most ${longest} ms (alone: ${atRest} ms)`,
  ];
}
