import { Signal } from '@/platform/Signal';

import { type Envelope, expectSuccess } from '../http';
import { renewQueries } from './renewQueries';

/** The learner's word book may have changed: lists of words ask anew. */
export const wordsChanged = new Signal();

/** Every change of the word book. Whoever shows its words follows, also if only the answer was lost. */
export async function changeWords<T>(request: Promise<Envelope<T>>): Promise<Envelope<T>> {
  try {
    return expectSuccess(await request);
  } finally {
    wordsChanged.emit();
    void renewQueries(['Course_Remembered_Vocab_By_Topic']);
  }
}
