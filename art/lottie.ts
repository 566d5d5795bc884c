import type { Film, Keys, Part, Point } from './motion.ts';
import type { Shape } from './shape.ts';

const FRAME_RATE = 30;
const round = (value: number) => Math.round(value * 10) / 10;

type Curve = { v: number[][]; i: number[][]; o: number[][]; c: boolean };

/** The format keeps each corner with its two handles, relative to it. */
function curves(d: string): Curve[] {
  const found: Curve[] = [];
  for (const [, command = '', numbers = ''] of d.matchAll(/([MLCZ])([^MLCZ]*)/g)) {
    const values = (numbers.match(/-?[\d.]+(?:e-?\d+)?/g) ?? []).map(Number);
    if (command === 'M') found.push({ v: [values.slice(0, 2)], i: [[0, 0]], o: [[0, 0]], c: false });
    const curve = found.at(-1);
    if (!curve) continue;
    if (command === 'Z') {
      curve.c = true;
      continue;
    }
    const step = command === 'C' ? 6 : 2;
    for (let index = command === 'M' ? 2 : 0; index < values.length; index += step) {
      const [x1 = 0, y1 = 0, x2 = 0, y2 = 0, x = x1, y = y1] = values.slice(index, index + step);
      const [fromX = 0, fromY = 0] = curve.v.at(-1) ?? [];
      if (step === 6) curve.o[curve.o.length - 1] = [x1 - fromX, y1 - fromY];
      curve.v.push([x, y]);
      curve.i.push(step === 6 ? [x2 - x, y2 - y] : [0, 0]);
      curve.o.push([0, 0]);
    }
  }
  for (const curve of found) closeSeam(curve);
  return found;
}

/** A closed curve whose last corner lies on its first has one corner too many. */
function closeSeam(curve: Curve) {
  const [first, last] = [curve.v[0], curve.v.at(-1)];
  if (curve.c && curve.v.length > 2 && first && last && Math.hypot(first[0]! - last[0]!, first[1]! - last[1]!) < 0.05) {
    curve.i[0] = curve.i.at(-1) ?? [0, 0];
    for (const list of [curve.v, curve.i, curve.o]) list.pop();
  }
  for (const list of [curve.v, curve.i, curve.o])
    list.forEach((point, index) => {
      list[index] = point.map(round);
    });
}

const rgb = (hex: string) => {
  const full = hex.length === 4 ? hex.replace(/[\da-f]/gi, '$&$&') : hex;
  return [1, 3, 5].map((at) => Math.round(Number.parseInt(full.slice(at, at + 2), 16) / 2.55) / 100).concat(1);
};

const still = (k: unknown) => ({ a: 0, k });

export function shapeItem({ d, fill, stroke, width, opacity = 1 }: Shape, name?: string) {
  const paint = { c: still(rgb(fill ?? stroke ?? '#000000')), o: still(opacity * 100), nm: name };
  return {
    ty: 'gr',
    it: [
      ...curves(d).map((k) => ({ ty: 'sh', ks: still(k) })),
      fill ? { ty: 'fl', ...paint, r: 1 } : { ty: 'st', ...paint, w: still(width), lc: 2, lj: 2 },
      { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
    ],
  };
}

/** A property over time, in frames; `value` turns a key's value into the format's numbers. */
function track<Value>(
  keys: Keys<Value> | undefined,
  rest: Value,
  film: Film,
  steady: boolean,
  value: (key: Value) => number[],
) {
  if (!keys) return still(value(rest));
  const [into, out] = steady
    ? [
        { x: [1], y: [1] },
        { x: [0], y: [0] },
      ]
    : [
        { x: [0.58], y: [1] },
        { x: [0.42], y: [0] },
      ];
  return {
    a: 1,
    k: keys.map(([at, key]) => ({
      t: round(at * film.seconds * FRAME_RATE),
      s: value(key).map(round),
      i: into,
      o: out,
    })),
  };
}

type Placed = { part: Part; parent?: number; fades?: Part['fades'] };

function flat(parts: Part[], parent?: number, fades?: Part['fades'], into: Placed[] = []) {
  for (const part of parts) {
    into.push({ part, parent, fades: part.fades ?? fades });
    flat(part.children ?? [], into.length, part.fades ?? fades, into);
  }
  return into;
}

/** The film in the Lottie format, for phones and for players in the browser. */
export function lottie(name: string, film: Film) {
  const layers = flat(film.parts).map(({ part, parent, fades }, index) => {
    const { pivot = [0, 0], at = [0, 0], size = 1, turn = 0, steady = false } = part;
    const place = ([x, y]: Point) => [pivot[0] + at[0] + x, pivot[1] + at[1] + y];
    return {
      ty: part.shapes ? 4 : 3,
      nm: part.name,
      ind: index + 1,
      parent,
      ip: 0,
      op: film.seconds * FRAME_RATE,
      st: 0,
      ks: {
        a: still(pivot),
        p: track(part.moves, [0, 0], film, steady, place),
        s: track(part.sizes, [1, 1], film, steady, ([x, y]) => [x * size * 100, y * size * 100]),
        r: part.turns ? track(part.turns, 0, film, steady, (value) => [value + turn]) : still(turn),
        o: fades ? track(fades, 1, film, steady, (value) => [value * 100]) : still(100),
      },
      // The first shape of the format lies on top.
      shapes: part.shapes
        ?.map((shape) => shapeItem(shape, part.shapes?.length === 1 ? part.name : undefined))
        .reverse(),
    };
  });
  return {
    v: '5.7.0',
    nm: name,
    fr: FRAME_RATE,
    ip: 0,
    op: film.seconds * FRAME_RATE,
    w: film.width,
    h: film.height,
    ddd: 0,
    assets: [],
    layers: layers.reverse(),
  };
}
