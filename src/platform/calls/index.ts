import { Ringing } from './Ringing';
import { ring } from './ringTone';
import type { CallFacility } from './types';

export type * from './types';

const ringing = new Ringing();

let silence: (() => void) | undefined;

ringing.changed.listen(() => {
  silence?.();
  silence = ringing.get() && ring();
});

/** In a browser a call rings on the page itself. */
export const calls: CallFacility = {
  createChannels: () => undefined,
  show: (call) => ringing.show(call),
  answer: (uuid) => ringing.answer(uuid),
  decline: (uuid) => ringing.end(uuid, 'declined'),
  hide: () => ringing.hide(),
  onAnswer: ringing.answered.listen,
  onEnd: ringing.ended.listen,
  onAudioSession: () => () => undefined,
  backToApp: () => window.focus(),
  ringing: ringing.get,
  onRinging: ringing.changed.listen,
};
