import { Signal } from '@/platform/Signal';

import { type Envelope, expectSuccess } from '../http';
import type { Id } from '../model/Id';
import { SAVED_OF_TOPIC, WORDS_OF_TOPIC } from './detailQueries';
import { renewQueries } from './renewQueries';

/** The learner's word book has changed: this word has gone or, without one, anything may have happened. */
export const wordsChanged = new Signal<Id | undefined>();

/**
 * Every change of the word book. Whoever shows its words follows, also if only the answer was lost. Lists needn't ask
 * for a word that has gone: its id is enough.
 */
export async function changeWords<T>(request: Promise<Envelope<T>>, gone?: Id): Promise<Envelope<T>> {
  let known: Id | undefined;
  try {
    const reply = expectSuccess(await request);
    known = gone;
    return reply;
  } finally {
    wordsChanged.emit(known);
    for (const name of [SAVED_OF_TOPIC, WORDS_OF_TOPIC]) void renewQueries([name]);
  }
}
