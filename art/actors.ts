/*
 * Builds the small pieces that films are put together from: tracks of keys that move eyes, beaks
 * and bubbles, and plain shapes in the film's own units. Times in a track are fractions of one
 * loop, from 0 to 1, so the same track runs slower in a longer film.
 */
import { emblem, own } from './drawing.ts';
import { keys, type Keys, type Part, type Point } from './motion.ts';
import { ink } from './palette.ts';
import { ellipse, type Shape } from './shape.ts';
import { shapesOf } from './shapesOf.ts';
import { lettering } from './wordmark.ts';

/** Where a mascot has to stand for its feet to be at x, y. */
export const feetAt = (x: number, y: number): Point => [x - 100, y - 180];

/**
 * The moment has to lie between 0.025 and 0.975, or the times lose their order.
 */
export const blink = (at: number): Keys<Point> =>
  keys([0, at - 0.025, at, at + 0.025, 1], [1, 1], [1, 1], [1, 0.12], [1, 1], [1, 1]);

/** A beak that opens and closes between two moments and rests otherwise. */
export function chatter(from: number, to: number, words: number): Keys<Point> {
  const track: Keys<Point> = keys([0, from], [1, 0.55], [1, 0.55]);
  const step = (to - from) / words;
  for (let word = 0; word < words; word += 1) {
    // From 0.04 to 0.4 with 6 words a step is 0.06: the first word opens at 0.067 and closes at
    // 0.1. The second of every three opens less.
    track.push([from + step * (word + 0.45), [1, word % 3 === 1 ? 0.85 : 1.1]], [from + step * (word + 1), [1, 0.55]]);
  }
  // A start at 0 gives two keys at 0; only the first stays.
  return [...track.filter(([at], index) => at > 0 || index === 0), [1, [1, 0.55]]];
}

/** Comes up between two moments and is away otherwise. */
export function shown(from: number, to: number): Pick<Part, 'sizes' | 'fades'> {
  // `to` has to come at least 0.08 after `from` and by 0.95, since going away takes another 0.05.
  return {
    sizes: keys(
      [0, from, from + 0.05, from + 0.08, to, to + 0.05, 1],
      [0, 0],
      [0, 0],
      [1.08, 1.08],
      [1, 1],
      [1, 1],
      [0, 0],
      [0, 0],
    ),
    fades: keys([0, from, from + 0.03, to, to + 0.05, 1], 0, 0, 1, 1, 0, 0),
  };
}

export const thing = (emblemName: string, x: number, y: number, size: number) =>
  shapesOf(emblem(emblemName), x, y, size);

/**
 * Here x and y are the middle of the text; `thing` takes the top left corner.
 */
export function words(text: string, x: number, y: number, size: number, color: string, face?: 'Kanit'): Shape[] {
  const { body, width, height } = lettering(text, { size, color, face });
  return shapesOf(own(width, height, body), x - width / 2, y - height / 2, width);
}

export function bubbleShape(x: number, y: number, w: number, h: number, tail: 'left' | 'right', fill: string): Shape {
  const r = Math.min(h / 2, 22);
  const [x2, y2] = [x + w, y + h];
  const tip =
    tail === 'left'
      ? `L${x + r + 26} ${y2}L${x + r - 4} ${y2 + 18}L${x + r + 6} ${y2}`
      : `L${x2 - r - 6} ${y2}L${x2 - r + 4} ${y2 + 18}L${x2 - r - 26} ${y2}`;
  // Control points this far from the corner bring each curve close to a quarter circle.
  const k = r * 0.45;
  return {
    d:
      `M${x + r} ${y}L${x2 - r} ${y}C${x2 - k} ${y} ${x2} ${y + k} ${x2} ${y + r}L${x2} ${y2 - r}C${x2} ${y2 - k} ${x2 - k} ${y2} ${x2 - r} ${y2}` +
      `${tip}L${x + r} ${y2}C${x + k} ${y2} ${x} ${y2 - k} ${x} ${y2 - r}L${x} ${y + r}C${x} ${y + k} ${x + k} ${y} ${x + r} ${y}Z`,
    fill,
  };
}

export const dot = (x: number, y: number, r: number, fill: string, opacity?: number): Shape => ({
  d: ellipse(x, y, r),
  fill,
  opacity,
});

export function starShape(x: number, y: number, r: number, fill: string = ink.yellow): Shape {
  const corners = Array.from({ length: 10 }, (_, index) => {
    const angle = (index * Math.PI) / 5 - Math.PI / 2;
    const reach = index % 2 ? r * 0.5 : r;
    return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  });
  return { d: `M${corners.join('L')}Z`, fill };
}

/** Numbers from 0 to 1 that are the same at every run. */
export function dice(seed: number) {
  // A seed of 0 would give nothing but 0. The products stay far below 2 ** 53, so the remainder is
  // exact.
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}
