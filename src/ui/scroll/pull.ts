/** Pulled this far, letting go refreshes. */
export const FAR_ENOUGH = 64;

/** The indicator follows the finger ever more slowly. */
export const indicatorAt = (distance: number): number =>
  FAR_ENOUGH * 1.5 * (1 - Math.exp(-Math.max(0, distance) / 120));

const NEW_TURN_AFTER_MS = 250;

export interface WheelPull {
  distance: number;
  time: number;
  startedAtTop: boolean;
}

/** A wheel turned further up at the top of a list. Coming up there in the same turn does not count. */
export function pulledByWheel(
  before: WheelPull | undefined,
  deltaY: number,
  time: number,
  isAtTop: boolean,
): WheelPull {
  const isNewTurn = !before || time - before.time > NEW_TURN_AFTER_MS;
  const startedAtTop = isNewTurn ? isAtTop : before.startedAtTop;
  const distance = (isNewTurn ? 0 : before.distance) - deltaY;
  return { distance: startedAtTop && isAtTop ? Math.max(0, distance) : 0, time, startedAtTop };
}
