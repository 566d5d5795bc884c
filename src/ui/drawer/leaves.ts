/** In points a millisecond. */
const FLICK = 0.6;

/** Whether a drawer that was pulled so far out of its length, and let go at this speed, is to close. */
export function leaves(way: number, speed: number, length: number): boolean {
  'worklet';
  return way > length / 2 || speed > FLICK;
}
