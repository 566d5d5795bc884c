/*
 * Holds the films of the welcome screens as data; the parts of a film are drawn in order, the
 * first at the back. Those of teacher and learner both last 6 seconds and share one timetable: the
 * teacher's beak moves from 0.04 to 0.4 of the loop, the learner's from 0.5 to 0.86, and each
 * bubble stays 0.02 longer. Started together they take turns, so a change to the times or length
 * of one concerns the other too. Their poster moments, 0.2 and 0.7, fall while the bubble is up.
 */
import { blink, bubbleShape, chatter, dot, feetAt, shown, words } from './actors.ts';
import { dye, headset } from './mascot.ts';
import { actor, dyed, keys, type Film, type Part } from './motion.ts';
import { ink } from './palette.ts';
import { box, ellipse, type Shape } from './shape.ts';

/**
 * `x` is the left edge of the first book and `floor` the top of the shelf, on which the books
 * stand. With x at 70 the shelf goes from 64 to 176, inside the strip from 55 to 185 that `SEEN`
 * leaves of a width of 240.
 */
const books = (x: number, floor: number): Shape[] => [
  { d: box(x - 6, floor, 112, 7, 2), fill: ink.brown },
  ...(
    [
      [0, 15, 52, ink.red],
      [17, 12, 44, ink.yellow],
      [31, 16, 56, ink.green],
      [49, 12, 48, ink.blue],
      [63, 15, 40, ink.orange],
    ] as const
  ).map(([dx, width, height, fill]) => ({ d: box(x + dx, floor - height, width, height, 2), fill })),
];

/**
 * Drawn in the mascot's own units, not the film's: its middle is at x 100, so each glass is 26
 * away from it.
 */
const spectacles: Shape[] = [
  ...[74, 126].map((x) => ({ d: ellipse(x, 91, 19, 20), stroke: ink.night, width: 5 })),
  { d: 'M93 88C97 85 103 85 107 88', stroke: ink.night, width: 5 },
];

/** A tall phone shows only this much of a clip's width, around its middle: birds, bubbles and things keep within. */
const SEEN = 130;

/** Above the head of who talks. */
const said = (text: string, from: number, to: number, color: string): Part => {
  // At 116 wide the bubble goes from 62 to 178, 7 inside the strip on each side. Its tail ends at
  // 140 + 48 + 18 = 206, the height of the pivot, so it grows up from there. The text is neither
  // wrapped nor made smaller: a long one would reach beyond the bubble.
  const width = SEEN - 14;
  const x = 120 - width / 2;
  return {
    name: text,
    pivot: [x + 30, 206],
    ...shown(from, to),
    shapes: [bubbleShape(x, 140, width, 48, 'left', ink.white), ...words(text, 120, 164, 22, color)],
  };
};

/** Wanders a little way and back. */
const drifting = (name: string, x: number, y: number, shapes: Shape[]): Part => ({
  name,
  shapes,
  moves: keys([0, 0.5, 1], [0, 0], [x, y], [0, 0]),
});

/** The welcome screens' moving pictures: a teacher and a learner in one conversation, and a calm night sky behind them. */
export const clips: Record<string, Film> = {
  video_gv: {
    width: 240,
    height: 360,
    seconds: 6,
    poster: 0.2,
    parts: [
      {
        name: 'room',
        shapes: [
          { d: 'M0 0L240 0L240 360L0 360Z', fill: '#FFDDBB' },
          dot(190, 80, 70, '#FFE9D3'),
          ...books(70, 116),
          { d: 'M0 316L240 316L240 360L0 360Z', fill: '#F0B684' },
        ],
      },
      dyed(
        actor('teacher', {
          mood: 'talking',
          pose: { right: 0 },
          at: feetAt(115, 334),
          size: 0.68,
          wears: spectacles,
          whole: { turns: keys([0, 0.5, 1], -1.5, 1.5, -1.5) },
          parts: {
            beak: { sizes: chatter(0.04, 0.4, 6) },
            eyes: { sizes: blink(0.62) },
            wingRight: { turns: keys([0, 0.1, 0.36, 0.46, 1], 0, -62, -48, 0, 0) },
          },
        }),
        dye('violet'),
      ),
      said('Hello!', 0.04, 0.42, ink.blue),
    ],
  },
  video_hv: {
    width: 240,
    height: 360,
    seconds: 6,
    poster: 0.7,
    parts: [
      {
        name: 'room',
        shapes: [
          { d: 'M0 0L240 0L240 360L0 360Z', fill: '#2E7483' },
          { d: box(82, 62, 76, 64, 8), fill: '#BFE7F0' },
          { d: 'M120 62L120 126M82 94L158 94', stroke: '#2E7483', width: 5 },
          dot(139, 78, 8, ink.yellow),
          { d: 'M0 316L240 316L240 360L0 360Z', fill: '#235A67' },
        ],
      },
      actor('learner', {
        mood: 'talking',
        pose: { right: 0 },
        at: feetAt(125, 334),
        size: 0.68,
        wears: headset,
        whole: { turns: keys([0, 0.5, 1], 1.5, -1.5, 1.5) },
        parts: {
          beak: { sizes: chatter(0.5, 0.86, 6) },
          eyes: { sizes: blink(0.24) },
          wingLeft: { turns: keys([0, 0.5, 0.58, 0.64, 0.7, 0.76, 0.88, 1], 0, 0, 100, 78, 100, 78, 0, 0) },
        },
      }),
      said('Hi there!', 0.5, 0.88, ink.orange),
    ],
  },
  gettingstarted: {
    width: 800,
    height: 800,
    seconds: 16,
    parts: [
      {
        name: 'sky',
        shapes: [{ d: 'M0 0L800 0L800 800L0 800Z', fill: '#2A3A5E' }],
      },
      drifting('upper light', 70, 50, [dot(210, 110, 270, '#2C4C8C')]),
      drifting('lower light', -60, -70, [dot(620, 700, 330, '#2C4C8C'), dot(620, 700, 200, '#2F5FBF')]),
    ],
  },
};
