/*
 * Gathers the measurements under the names by which they are asked for; their order here is the
 * order in which they run. `take` gives each a `Stage` of its own.
 */
import { course } from './course.ts';
import { firstScreen } from './firstScreen.ts';
import { flood } from './flood.ts';
import { group } from './group.ts';
import { hashtag } from './hashtag.ts';
import { lesson } from './lesson.ts';
import { longList } from './longList.ts';
import { memory } from './memory.ts';
import { Stage } from './Stage.ts';
import { words } from './words.ts';

export const measurements = { firstScreen, longList, hashtag, course, words, lesson, flood, group, memory };

/** The measurement's figures, a line each. */
export async function take(name: keyof typeof measurements, extent: Stage['extent']): Promise<string[]> {
  const stage = new Stage(extent);
  try {
    const figures = await measurements[name](stage);
    // A time below zero, such as "-12 ms", is an error, but "-0.4 MB" passes, as memory may
    // shrink.
    const wrong = figures.find((figure) => /NaN|Infinity|-\d+ ms/.test(figure));
    if (wrong) throw new Error(`That can't be: ${wrong}`);
    return figures;
  } finally {
    await stage.close();
  }
}
