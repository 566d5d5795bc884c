import { colors } from './colors';

const { background, bluer, chartreuse, dark, gray, green, indigo, primary, purple, red, secondary, white, yellow } =
  colors;

/** Letters in colour, on white: the palette's own shades are too pale for them. */
export const INK = {
  orange: secondary,
  blue: '#2870EE',
  /** Blue that can be read on pale tints, too. */
  link: '#1D5BD0',
  red: '#DC3535',
  green: '#2F855A',
  gray: gray[500],
} as const;

/**
 * What takes the place of a colour that misses 4.5:1, as letters on white or under white letters. For blue and red no eye
 * sees the difference.
 */
const DEEPER: Partial<Record<string, string>> = {
  [primary[500]]: INK.orange,
  [bluer[500]]: INK.blue,
  [bluer[600]]: INK.blue,
  [red[600]]: INK.red,
  [green[500]]: INK.green,
  [green[600]]: INK.green,
  [gray[400]]: INK.gray,
  [gray[600]]: INK.gray,
};

const on = (ink: string, fills: string[]) => Object.fromEntries(fills.map((fill) => [fill, ink]));

/** Which ink can be read on which fill. On white and pale tints a screen has its choice. */
const INK_ON: Partial<Record<string, string>> = {
  ...on(gray[900], [primary[500], yellow, chartreuse, green[200], green[500], green[600], background[400]]),
  ...on(gray[900], [gray[300], gray[400]]),
  ...on(secondary, [primary[100]]),
  ...on(red[700], [red[100]]),
  ...on(white, [INK.blue, INK.red, indigo[600], purple[600], purple[700], red[700], secondary, dark]),
  ...on(white, [gray[500], gray[700], gray[800], gray[900], gray[1000]]),
};

/** The colours of a fill with text on it. A wish that can't be read gives way. */
export function paint(fill: string, ink: string = gray[900]): { backgroundColor: string; color: string } {
  const backgroundColor = fill in INK_ON ? fill : (DEEPER[fill] ?? fill);
  return { backgroundColor, color: INK_ON[backgroundColor] ?? DEEPER[ink] ?? ink };
}
