const RATE = 8000;
export const FRAME_LENGTH = 160;
const FRAME_SECONDS = FRAME_LENGTH / RATE;
export const FRAME_MS = FRAME_SECONDS * 1000;

/** A little tune that fades into silence: frequency (0 is a rest) and seconds. */
const TUNE: [frequency: number, seconds: number][] = [
  [262, 0.4],
  [330, 0.4],
  [392, 0.6],
  [330, 0.3],
  [392, 0.3],
  [440, 0.5],
  [392, 1],
  [0, 0.3],
];
/** Nothing is sent in the pause after it. */
const PAUSE_SECONDS = 4.2;
const LOUDNESS = 3600;

/** 16-bit sound as the telephone's 8 bits (G.711, µ-law), which every browser understands. */
function compressed(sample: number): number {
  const sign = sample < 0 ? 0x80 : 0;
  const size = Math.min(32635, Math.abs(Math.round(sample))) + 132;
  const exponent = Math.floor(Math.log2(size)) - 7;
  return ~(sign | (exponent << 4) | ((size >> (exponent + 3)) & 15)) & 0xff;
}

/** A closed mouth: mostly the ground tone, which swells and fades and trembles a little. */
function note(frequency: number, seconds: number): number[] {
  const length = Math.round(seconds * RATE);
  if (frequency === 0) return Array.from({ length }, () => 0);
  return Array.from({ length }, (_, at) => {
    const time = at / RATE;
    const swell = Math.min(1, time / 0.08, (seconds - time) / 0.12);
    const phase = 2 * Math.PI * frequency * time + 0.25 * Math.sin(2 * Math.PI * 5 * time);
    return LOUDNESS * swell * (Math.sin(phase) + 0.3 * Math.sin(2 * phase) + 0.08 * Math.sin(3 * phase));
  });
}

/** Somebody hums, in frames to be sent one after another, again and again. A `pitch` of 2 is an octave higher. */
export function humming(pitch: number): (Buffer | undefined)[] {
  const notes = TUNE.flatMap(([frequency, seconds]) => note(frequency * pitch, seconds));
  const sound = Buffer.from(notes.map(compressed));
  const frame = (at: number) => sound.subarray(at * FRAME_LENGTH, (at + 1) * FRAME_LENGTH);
  const pause = Array.from({ length: PAUSE_SECONDS / FRAME_SECONDS }, () => undefined);
  return [...Array.from({ length: Math.floor(sound.length / FRAME_LENGTH) }, (_, at) => frame(at)), ...pause];
}
