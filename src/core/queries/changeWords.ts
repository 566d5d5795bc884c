import { Signal } from '@/platform/Signal';

import { type Envelope, expectSuccess } from '../http';
import { SAVED_OF_TOPIC, WORDS_OF_TOPIC } from './detailQueries';
import { renewQueries } from './renewQueries';

/** Something about the learner's word book has changed, or may have. */
export const wordsChanged = new Signal();

/**
 * Every change of the word book. Whoever shows its words follows, also if only the answer was lost. `show` is for what
 * can be shown before that.
 */
export async function changeWords<T>(request: Promise<Envelope<T>>, show?: () => void): Promise<Envelope<T>> {
  try {
    const reply = expectSuccess(await request);
    show?.();
    return reply;
  } finally {
    wordsChanged.emit();
    for (const name of [SAVED_OF_TOPIC, WORDS_OF_TOPIC]) void renewQueries([name]);
  }
}
