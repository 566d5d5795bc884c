const LOUD = 20;

/** Louder than the noise of a room. */
export const isLoud = (volume: number): boolean => volume > LOUD;

/** Who talks does so until silence: words end softly. */
export const isStillTalking = (wasTalking: boolean, volume: number): boolean =>
  isLoud(volume) || (wasTalking && volume > 0);
