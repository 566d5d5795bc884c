import type { Learner } from './learner.ts';
import { seconds } from './world.ts';
import type { World } from './world.ts';

interface Notice {
  /** How it begins. */
  bold: string;
  text: string;
  image: string;
  /** Where it leads. */
  url: string;
  /** Waits in the inbox, and interrupts nobody. */
  isQuiet?: boolean;
}

/** Writes to a learner's inbox; an open app shows it at once, and counts it, unless it is quiet. */
export function notify(world: World, learner: Learner, { bold, text, image, url, isQuiet }: Notice): void {
  const body = `${bold} ${text}`;
  learner.notifications.unshift({
    id: world.newId(),
    read_at: null,
    url,
    image,
    received_at: seconds(),
    content: { text: body, highlights: [{ offset: 0, length: bold.length }] },
  });
  if (isQuiet) return;
  world.pushes.send(learner.record.id, { type: 'message', message: { data: { title: 'Tavo', body } } });
}
