import { Ringing } from './Ringing';
import { ringingCalls } from './ringingCalls';
import { ring } from './ringTone';

export type * from './types';

const ringing = new Ringing();

let silence: (() => void) | undefined;

ringing.changed.listen(() => {
  silence?.();
  silence = ringing.get() && ring();
});

/** A call rings in every tab, and one answer counts for all of them. */
const otherTabs = new BroadcastChannel('tavo-calls');
otherTabs.onmessage = () => ringing.end(ringing.get()?.uuid ?? '', 'ended');
ringing.answered.listen(() => {
  otherTabs.postMessage('answered');
  window.focus();
});
ringing.ended.listen(({ reason }) => {
  if (reason === 'declined') otherTabs.postMessage(reason);
});

/** In a browser a call rings on the page itself. */
export const calls = ringingCalls(ringing);
