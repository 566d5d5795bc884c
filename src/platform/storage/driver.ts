import { browserTexts } from './browserTexts';
import { keepValues } from './keepValues';
import type { KeyValueStore } from './types';

export const driver: KeyValueStore = {
  ...keepValues(browserTexts('localStorage')),
  onChangeElsewhere: (listener) => globalThis.addEventListener?.('storage', listener),
};
