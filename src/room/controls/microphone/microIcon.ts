export type MicroIcon = 'microHold' | 'microMuted' | 'microTalking';

/** What the button shows: that it is to be held, or else whether the others hear the learner. */
export function microIcon(isHoldToTalk: boolean, isMuted: boolean): MicroIcon {
  if (isHoldToTalk) return 'microHold';
  return isMuted ? 'microMuted' : 'microTalking';
}
