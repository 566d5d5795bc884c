import { blink, dot, feetAt, thing } from './actors.ts';
import { confettiPieces, hop, rays, ring, shadow, sparks, squash, twinkle } from './effects.ts';
import { actor, keys, repeated, type Film, type Part } from './motion.ts';
import { ink } from './palette.ts';
import { box } from './shape.ts';

/** The short animations of the app, by the names under which screens ask for them. */
export const animations: Record<string, Film> = {
  search: {
    width: 300,
    height: 300,
    seconds: 3.2,
    parts: [
      shadow(150, 282, 84),
      actor('tavo', {
        mood: 'thinking',
        pose: { right: 0 },
        at: feetAt(150, 278),
        size: 1.25,
        parts: {
          eyes: { moves: keys([0, 0.25, 0.5, 0.75, 1], [5, 0], [-1, 3], [-7, 0], [-1, -3], [5, 0]) },
        },
      }),
      {
        name: 'glass',
        pivot: [220, 190],
        shapes: thing('magnifying-glass-tilted-left', 172, 142, 96),
        moves: keys([0, 0.25, 0.5, 0.75, 1], [0, 0], [-60, 22], [-128, 0], [-62, -26], [0, 0]),
        turns: keys([0, 0.5, 1], 0, -18, 0),
      },
    ],
  },
  coin: {
    width: 200,
    height: 200,
    seconds: 1.6,
    parts: [
      shadow(100, 182, 44),
      {
        name: 'coin',
        pivot: [100, 100],
        shapes: thing('coin', 30, 30, 140),
        sizes: keys([0, 0.25, 0.5, 0.75, 1], [1, 1], [0.08, 1], [1, 1], [0.08, 1], [1, 1]),
        moves: repeated(2, hop(14)),
      },
    ],
  },
  userWave: {
    width: 24,
    height: 24,
    seconds: 1,
    parts: [0.35, 0.8, 1, 0.55].map((height, index) => ({
      name: `bar-${index}`,
      pivot: [3.5 + index * 5.67, 12],
      shapes: [{ d: box(2 + index * 5.67, 2, 3, 20, 1.5), fill: ink.orange }],
      sizes: keys(
        [0, 0.2, 0.4, 0.6, 0.8, 1],
        [1, 0.2],
        [1, height],
        [1, 0.3],
        [1, 1.1 - height / 2],
        [1, height * 0.6],
        [1, 0.2],
      ),
    })),
  },
  levelUp: {
    width: 200,
    height: 200,
    seconds: 2,
    parts: [
      ...[26, 174].flatMap((x, side) =>
        [0, 1].map((row): Part => ({
          name: `up-${side}${row}`,
          pivot: [x, 150],
          shapes: [{ d: `M${x - 11} 156L${x} 144L${x + 11} 156`, stroke: row ? ink.yellow : ink.green, width: 6 }],
          moves: keys(
            [0, 0.1 + row * 0.1, 0.8, 1],
            [0, row * 22],
            [0, row * 22],
            [0, row * 22 - 84],
            [0, row * 22 - 84],
          ),
          fades: keys([0, 0.1 + row * 0.1, 0.3, 0.65, 0.8, 1], 0, 0, 1, 1, 0, 0),
        })),
      ),
      shadow(100, 188, 46),
      actor('tavo', { mood: 'cheering', at: feetAt(100, 184), size: 0.68, whole: { moves: hop(26), sizes: squash } }),
      twinkle('star-1', 100, 24, 15, 0.2),
      twinkle('star-2', 58, 38, 10, 0.3),
      twinkle('star-3', 142, 38, 10, 0.4),
    ],
  },
  confetti: { width: 600, height: 600, seconds: 3, parts: confettiPieces(42, 600, 600) },
  shine: { width: 1000, height: 1000, seconds: 3, parts: [rays(16, 500)] },
  tavo1: {
    width: 300,
    height: 300,
    seconds: 3,
    parts: [
      shadow(150, 282, 84),
      actor('tavo', {
        mood: 'waving',
        at: feetAt(150, 278),
        size: 1.3,
        whole: { turns: keys([0, 0.5, 1], -2, 2, -2) },
        parts: {
          wingRight: { turns: keys([0, 0.1, 0.2, 0.3, 0.4, 0.5, 1], 0, -22, 8, -22, 8, 0, 0) },
          eyes: { sizes: blink(0.7) },
        },
      }),
    ],
  },
  tavo2: {
    width: 300,
    height: 300,
    seconds: 1.4,
    parts: [
      shadow(150, 282, 80),
      actor('tavo', {
        mood: 'cheering',
        at: feetAt(150, 278),
        size: 1.2,
        whole: { moves: hop(44), sizes: squash },
        parts: {
          wingLeft: { turns: repeated(2, keys([0, 0.5, 1], 0, 20, 0)) },
          wingRight: { turns: repeated(2, keys([0, 0.5, 1], 0, -20, 0)) },
        },
      }),
    ],
  },
  cupReward: {
    width: 300,
    height: 300,
    seconds: 2,
    parts: [
      shadow(150, 272, 70),
      {
        name: 'cup',
        pivot: [150, 260],
        shapes: thing('trophy', 60, 76, 180),
        turns: keys([0, 0.2, 0.4, 0.55, 1], 0, -5, 5, 0, 0),
        sizes: squash,
      },
      twinkle('star-1', 150, 44, 24, 0.1),
      twinkle('star-2', 70, 74, 16, 0.25),
      twinkle('star-3', 232, 74, 16, 0.4),
    ],
  },
  heart: {
    width: 56,
    height: 56,
    seconds: 0.8,
    parts: [
      ...sparks,
      {
        name: 'Fill 1',
        pivot: [28, 28],
        shapes: [
          {
            d: 'M28 38.5C18 31.5 17 28 17 25C17 21.6 19.6 19 22.8 19C25 19 27 20.2 28 22C29 20.2 31 19 33.2 19C36.4 19 39 21.6 39 25C39 28 38 31.5 28 38.5Z',
            fill: ink.red,
          },
        ],
        // Nothing is drawn before and after: then the button shows its own heart.
        sizes: keys([0, 0.4, 0.65, 0.85, 0.98, 1], [0, 0], [1.7, 1.7], [0.85, 0.85], [1.05, 1.05], [1, 1], [0, 0]),
      },
    ],
  },
  wellDone: {
    width: 400,
    height: 400,
    seconds: 2.4,
    parts: [dot(200, 200, 170, ink.cream), dot(200, 200, 130, ink.peach, 0.6)]
      .map((shape, index): Part => ({
        name: `glow-${index}`,
        pivot: [200, 200],
        shapes: [shape],
        sizes: keys([0, 0.5, 1], [1, 1], [1.05, 1.05], [1, 1]),
      }))
      .concat([
        shadow(200, 342, 80),
        actor('tavo', {
          mood: 'cheering',
          at: feetAt(200, 338),
          size: 1.2,
          whole: { moves: repeated(2, hop(34)), sizes: repeated(2, squash) },
        }),
        {
          name: 'cup',
          pivot: [296, 330],
          shapes: thing('trophy', 256, 258, 84),
          turns: keys([0, 0.25, 0.5, 0.75, 1], 0, 7, 0, 7, 0),
        },
        ...(
          [
            [80, 120, 22, 0],
            [330, 110, 24, 0.2],
            [200, 52, 26, 0.1],
            [52, 236, 14, 0.4],
            [352, 214, 14, 0.5],
          ] as const
        ).map(([x, y, r, from], index) => twinkle(`star-${index}`, x, y, r, from)),
      ]),
  },
  loadingDot: {
    width: 200,
    height: 200,
    seconds: 1.2,
    parts: [ink.yellow, ink.orange, ink.brown].map((fill, index) => ({
      name: `dot-${index}`,
      pivot: [60 + index * 40, 100],
      shapes: [dot(60 + index * 40, 100, 12, fill)],
      moves: keys(
        [0, index * 0.14 + 0.01, index * 0.14 + 0.22, index * 0.14 + 0.44, 1],
        [0, 0],
        [0, 0],
        [0, -26],
        [0, 0],
        [0, 0],
      ),
    })),
  },
  calling: { width: 500, height: 500, seconds: 2.4, parts: [0, 1, 2].map((index) => ring(index, 3)) },
};
