import { mascot, type Mood, type Pose } from './mascot.ts';
import type { Shape } from './shape.ts';

/** Values over one run of an animation; `at` goes from 0 to 1. */
export type Keys<Value> = [at: number, value: Value][];
export type Point = readonly [number, number];

/** A part of a moving picture. It turns and grows about its pivot, and takes its children along. */
export type Part = {
  name: string;
  pivot?: Point;
  /** Where the part stands, how large and how far turned while nothing moves it. */
  at?: Point;
  size?: number;
  turn?: number;
  shapes?: Shape[];
  children?: Part[];
  /** Changes over time: added to the place and the turn, multiplied with the size and the opacity. */
  moves?: Keys<Point>;
  turns?: Keys<number>;
  sizes?: Keys<Point>;
  fades?: Keys<number>;
  /** Even speed between keys, for what drifts; otherwise every change starts and ends softly. */
  steady?: boolean;
};

/** `poster` is the moment (0 to 1) that stands for the whole where nothing may move. */
export type Film = { width: number; height: number; seconds: number; poster?: number; parts: Part[] };

type Movement = Pick<Part, 'moves' | 'turns' | 'sizes' | 'fades' | 'steady'>;

type Actor = {
  mood: Mood;
  pose?: Pose;
  at?: Point;
  size?: number;
  whole?: Movement;
  parts?: Record<string, Movement>;
  wears?: Shape[];
};

/** The mascot as a moving part; `parts` moves its wings, eyes, beak … by their names. */
export function actor(name: string, { mood, pose, at, size, whole, parts = {}, wears }: Actor): Part {
  const children: Part[] = [];
  for (const group of mascot(mood, pose)) {
    const last = children.at(-1);
    const movement = parts[group.name];
    const still = !movement && !group.turn;
    if (still && last?.name === 'still') last.shapes?.push(...group.shapes);
    else if (still) children.push({ name: 'still', shapes: [...group.shapes] });
    else children.push({ name: group.name, pivot: group.pivot, turn: group.turn, shapes: group.shapes, ...movement });
  }
  if (wears) children.push({ name: 'wears', shapes: wears });
  return { name, pivot: [100, 180], at, size, children, ...whole };
}

/** A part dyed in other feathers. */
export function dyed(part: Part, dye: (color: string) => string): Part {
  const shapes = part.shapes?.map((shape) => ({
    ...shape,
    fill: shape.fill && dye(shape.fill),
    stroke: shape.stroke && dye(shape.stroke),
  }));
  return { ...part, shapes, children: part.children?.map((child) => dyed(child, dye)) };
}

/** The same keys several times over one run. */
export function repeated<Value>(times: number, keys: Keys<Value>): Keys<Value> {
  return Array.from({ length: times }, (_, round) =>
    keys.map(([at, value]): [number, Value] => [(round + at) / times, value]),
  )
    .flat()
    .filter(([at], index, all) => index === 0 || at > (all[index - 1]?.[0] ?? -1));
}

/** Keys from their moments and the value at each of them. */
export const keys = <Value>(moments: number[], ...values: Value[]): Keys<Value> =>
  moments.map((at, index) => [at, values[index] as Value]);
