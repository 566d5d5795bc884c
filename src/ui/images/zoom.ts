export interface Point {
  x: number;
  y: number;
}

/** How the picture lies: enlarged around its middle, then moved. */
export interface Placement extends Point {
  scale: number;
}

export const AT_REST: Placement = { scale: 1, x: 0, y: 0 };
const MOST = 5;

const clamp = (value: number, least: number, most: number): number => Math.min(most, Math.max(least, value));

/** Keeps an enlarged picture over the screen's edges. */
const within = (room: Point, { scale, x, y }: Placement): Placement => {
  const reach = { x: ((scale - 1) * room.x) / 2, y: ((scale - 1) * room.y) / 2 };
  return { scale, x: clamp(x, -reach.x, reach.x), y: clamp(y, -reach.y, reach.y) };
};

export const moved = (room: Point, from: Placement, by: Point): Placement =>
  within(room, { ...from, x: from.x + by.x, y: from.y + by.y });

/** Enlarges so that what lies at the point stays there. The point counts from the middle of the screen. */
export function zoomed(room: Point, from: Placement, factor: number, at: Point): Placement {
  const scale = clamp(from.scale * factor, 1, MOST);
  const change = scale / from.scale;
  return within(room, { scale, x: at.x - (at.x - from.x) * change, y: at.y - (at.y - from.y) * change });
}
