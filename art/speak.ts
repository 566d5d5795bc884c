import { shapeItem } from './lottie.ts';
import { ink } from './palette.ts';

const FRAMES = 106.37;
const KEYS = Array.from({ length: 17 }, (_, index) => index * 7);
const WIDTH = 16;

const soft = { i: { x: [0.67], y: [1] }, o: { x: [0.33], y: [0] } };
const rest = (value: number[]) => ({ a: 1, k: KEYS.map((t) => ({ t, s: value, ...soft })) });

/** An upright pill around 0, 0: two half circles and the straight sides between them. */
function pill(height: number) {
  const r = WIDTH / 2;
  const side = Math.round((height / 2 - r) * 100) / 100;
  const k = 4.42;
  return {
    c: true,
    v: [
      [0, -side - r],
      [r, -side],
      [r, side],
      [0, side + r],
      [-r, side],
      [-r, -side],
    ],
    i: [
      [-k, 0],
      [0, -k],
      [0, 0],
      [k, 0],
      [0, k],
      [0, 0],
    ],
    o: [
      [k, 0],
      [0, 0],
      [0, k],
      [-k, 0],
      [0, 0],
      [0, -k],
    ],
  };
}

/** The mark of somebody who is speaking: three dots that swell into pills, each on its own beat. */
export function speak() {
  const dots = [
    { name: 'dot-3', x: 62, swell: 18, beat: 0.62 },
    { name: 'dot-2', x: 40, swell: 34, beat: 0.3 },
    { name: 'dot-1', x: 18, swell: 18, beat: 0 },
  ];
  const layers = dots.map(({ name, x, swell, beat }, index) => {
    const height = (frame: number) => WIDTH + (swell * (1 - Math.cos(2 * Math.PI * ((2 * frame) / FRAMES - beat)))) / 2;
    const dot = shapeItem({ d: 'M0 0Z', fill: ink.orange }, 'Fill 1');
    const outline = {
      ty: 'sh',
      ks: {
        a: 1,
        k: KEYS.map((t) => ({ t, s: [pill(height(t))], ...soft, i: { x: 0.67, y: 0.67 }, o: { x: 0.33, y: 0.33 } })),
      },
    };
    return {
      ty: 4,
      nm: name,
      ind: index + 1,
      ip: 0,
      op: FRAMES,
      st: 0,
      ks: { a: rest([0, 0, 0]), p: rest([x, 40, 0]), s: rest([100, 100, 100]), r: rest([0]), o: rest([100]) },
      shapes: [{ ...dot, it: [outline, ...dot.it.slice(1)] }],
    };
  });
  return { v: '5.7.0', nm: '3Dots - Speaking', fr: 60, ip: 0, op: FRAMES, w: 80, h: 80, ddd: 0, assets: [], layers };
}
