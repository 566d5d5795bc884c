export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const GAP = 8;
const MARGIN = 8;

const clamp = (value: number, least: number, most: number): number => Math.max(least, Math.min(most, value));

/** Where a tooltip stands at its anchor, inside the area that it may use, and where its arrow points from. */
export function placeTooltip(anchor: Box, size: Pick<Box, 'width' | 'height'>, area: Box, wish?: 'top' | 'bottom') {
  const above = anchor.y - area.y;
  const below = area.y + area.height - anchor.y - anchor.height;
  const needed = size.height + GAP;
  const fits = { top: above >= needed, bottom: below >= needed };
  const roomier = below >= above ? 'bottom' : 'top';
  const wished = wish ?? 'bottom';
  const other = wished === 'top' ? 'bottom' : 'top';
  const side = fits[wished] ? wished : fits[other] ? other : roomier;

  const middle = anchor.x + anchor.width / 2;
  const left = clamp(middle - size.width / 2, area.x + MARGIN, area.x + area.width - MARGIN - size.width);
  const top = side === 'top' ? anchor.y - needed : anchor.y + anchor.height + GAP;
  return { side, left, top, arrow: clamp(middle - left, 20, size.width - 20) } as const;
}
