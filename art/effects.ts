/*
 * Makes the moving parts and tracks that films reuse. A loop has to end as it began, or the film
 * would visibly jump: a track returns to its first values, goes back while its part can't be seen,
 * or ends where the part looks the same. Positions are in the film's units; rings are laid out for
 * a film 500 wide, sparks for one of 56.
 */
import { dice, dot, starShape } from './actors.ts';
import { keys, type Keys, type Part, type Point } from './motion.ts';
import { ink } from './palette.ts';
import { box, ellipse } from './shape.ts';

const colors = [ink.orange, ink.yellow, ink.blue, ink.green, ink.red, '#805AD5'];
export const shadow = (x: number, y: number, rx: number): Part => ({
  name: 'shadow',
  pivot: [x, y],
  shapes: [{ d: ellipse(x, y, rx, rx * 0.12), fill: ink.brown, opacity: 0.14 }],
});

/** Up and down with a soft landing. */
export const hop = (height: number): Keys<Point> =>
  keys([0, 0.15, 0.5, 0.85, 1], [0, 0], [0, 0], [0, -height], [0, 0], [0, 0]);
/**
 * Timed to `hop` over the same loop: flat at 0.12, just before the jump at 0.15, stretched on the
 * way up at 0.3, and flat again at 0.92, after the landing at 0.85. Change both together.
 */
export const squash: Keys<Point> = keys(
  [0, 0.12, 0.3, 0.5, 0.84, 0.92, 1],
  [1, 1],
  [1.06, 0.92],
  [0.97, 1.04],
  [1, 1],
  [1, 1],
  [1.06, 0.93],
  [1, 1],
);

export function confettiPieces(count: number, width: number, height: number): Part[] {
  // Each piece takes seven numbers in a fixed order; one more or less would change all the pieces
  // after it.
  const roll = dice(7);
  return Array.from({ length: count }, (_, index) => {
    // Start stays under 0.3 and length under 0.69, so a piece is down before 0.99 and its times
    // keep their order.
    const [x, start, length] = [roll() * width, roll() * 0.3, 0.55 + roll() * 0.14];
    const drift = (roll() - 0.5) * 120;
    const size = 7 + roll() * 7;
    // Drawn around 0, 0, the point it turns about; the moves then carry it. They begin and end 30
    // outside the film, so its return to the top isn't seen.
    const d = index % 3 === 0 ? ellipse(0, 0, size * 0.6) : box(-size / 2, -size, size, size * 2, 2);
    return {
      name: `piece-${index}`,
      steady: true,
      shapes: [{ d, fill: colors[index % colors.length] }],
      moves: keys(
        [0, start, start + length / 2, start + length, 1],
        [x, -30],
        [x, -30],
        [x + drift, height * 0.45],
        [x, height + 30],
        [x, height + 30],
      ),
      turns: keys([0, 1], 0, (roll() > 0.5 ? 1 : -1) * (360 + roll() * 720)),
    };
  });
}

/**
 * From 0.2 a star is largest at 0.35, settles at 0.5 and is gone at 0.65. `from` can't be over
 * 0.55.
 */
export const twinkle = (name: string, x: number, y: number, r: number, from: number): Part => ({
  name,
  pivot: [x, y],
  shapes: [starShape(x, y, r)],
  sizes: keys([0, from, from + 0.15, from + 0.3, from + 0.45, 1], [0, 0], [0, 0], [1.15, 1.15], [1, 1], [0, 0], [0, 0]),
});

export const ring = (index: number, count: number): Part => {
  // Ring 1 of 3 starts anew at 0.333. At 0 it is two thirds on its way, with size 0.87 and opacity
  // 0.17; at 0.332 it is full size and faded out, which hides the jump back to 0.62; at 1 it has
  // 0.87 and 0.17 again.
  const start = index / count;
  const size = (phase: number) => 0.62 + 0.38 * phase;
  const fade = (phase: number) => Math.round(50 * (1 - phase)) / 100;
  return {
    name: `ring-${index}`,
    pivot: [250, 250],
    steady: true,
    shapes: [dot(250, 250, 248, ink.orange)],
    // Each ring is somewhere on its way when the loop starts, and starts anew inside it.
    sizes:
      start === 0
        ? keys([0, 1], [size(0), size(0)], [size(1), size(1)])
        : keys(
            [0, start - 0.001, start, 1],
            [size(1 - start), size(1 - start)],
            [size(1), size(1)],
            [size(0), size(0)],
            [size(1 - start), size(1 - start)],
          ),
    fades:
      start === 0
        ? keys([0, 1], fade(0), 0)
        : keys([0, start - 0.001, start, 1], fade(1 - start), 0, fade(0), fade(1 - start)),
  };
};

export const sparks: Part[] = Array.from({ length: 8 }, (_, index) => {
  const angle = (index * Math.PI) / 4;
  const at = (reach: number): Point => [Math.cos(angle) * reach, Math.sin(angle) * reach];
  return {
    name: `spark-${index}`,
    pivot: [28, 28],
    shapes: [dot(28, 28, 2.2, index % 2 ? ink.yellow : ink.orangeSoft)],
    moves: keys([0, 0.25, 0.75, 1], at(0), at(8), at(25), at(26)),
    sizes: keys([0, 0.25, 0.75, 1], [0, 0], [1, 1], [0.6, 0.6], [0, 0]),
  };
});

/** Light that turns behind something to be proud of. */
export function rays(count: number, radius: number): Part {
  const step = (Math.PI * 2) / count;
  const corner = (angle: number) =>
    `L${(radius + radius * Math.cos(angle)).toFixed(1)} ${(radius + radius * Math.sin(angle)).toFixed(1)}`;
  // A ray fills half a step and the gap the other half: with 16 rays, 11.25 of 22.5 degrees.
  const ray = (index: number) =>
    `M${radius} ${radius}${corner((index - 0.25) * step)}${corner((index + 0.25) * step)}Z`;
  return {
    name: 'rays',
    pivot: [radius, radius],
    steady: true,
    shapes: [{ d: Array.from({ length: count }, (_, index) => ray(index)).join(''), fill: ink.cream }],
    // One ray further they look as before.
    turns: keys([0, 1], 0, 360 / count),
  };
}
