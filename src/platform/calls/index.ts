import { Ringing } from './Ringing';
import { ring } from './ringTone';
import { ringingCalls } from './ringingCalls';

export type * from './types';

const ringing = new Ringing();

let silence: (() => void) | undefined;

ringing.changed.listen(() => {
  silence?.();
  silence = ringing.get() && ring();
});

/** In a browser a call rings on the page itself. */
export const calls = ringingCalls(ringing, () => window.focus());
