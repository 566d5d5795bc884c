/** Of the screen. */
const SHARE = 0.4;
/** A conversation needs so much, in points, if that leaves some of the page. */
const ENOUGH = 300;
const MOST = 0.6;

/** What a drawer at the side takes of the page, without the button that stands out of it. */
export const widthAtSide = (screen: number): number =>
  Math.round(Math.max(screen * SHARE, Math.min(ENOUGH, screen * MOST)));
