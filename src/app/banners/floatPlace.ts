export const BUTTON_SIZE = 100;
/** Distance of the starting place from the bottom. */
export const START_HEIGHT = 80;

const MIN_Y = 80;

export interface Point {
  x: number;
  y: number;
}

/** Where a floating button comes to rest, as its offset from the starting place: at one of the screen's sides. */
export function restingPlace({ x, y }: Point, screen: { width: number; height: number }): Point {
  const way = screen.width - BUTTON_SIZE;
  const distance = Math.min(Math.max(Math.abs(y), MIN_Y), screen.height - 200);
  // Below the starting place there is room for the shortest way only.
  return { x: Math.abs(x) > way / 2 ? -way : 0, y: y > 0 ? START_HEIGHT : -distance };
}
