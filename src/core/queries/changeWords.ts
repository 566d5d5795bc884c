import { Signal } from '@/platform/Signal';

import { type Envelope, expectSuccess } from '../http';
import { SAVED_OF_TOPIC, WORDS_OF_TOPIC } from './detailQueries';
import { renewQueries } from './renewQueries';

/** The learner's word book may have changed: lists of words ask anew. */
export const wordsChanged = new Signal();

/** Every change of the word book. Whoever shows its words follows, also if only the answer was lost. */
export async function changeWords<T>(request: Promise<Envelope<T>>): Promise<Envelope<T>> {
  try {
    return expectSuccess(await request);
  } finally {
    wordsChanged.emit();
    for (const name of [SAVED_OF_TOPIC, WORDS_OF_TOPIC]) void renewQueries([name]);
  }
}
