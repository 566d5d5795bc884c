import { Resvg } from '@resvg/resvg-js';

import { own, svgFile, type Drawing } from './drawing.ts';
import type { Shape } from './shape.ts';

const round = (value: number) => Math.round(value * 100) / 100;

/** A drawing's paths as shapes that can move, placed with its left top corner at x, y and `size` wide. */
export function shapesOf(drawing: Drawing, x: number, y: number, size: number): Shape[] {
  const [left = 0, top = 0, width = drawing.width, height = drawing.height] = (drawing.viewBox ?? '')
    .split(' ')
    .filter(Boolean)
    .map(Number);
  const plain = new Resvg(svgFile(own(width, height, drawing.body, `${left} ${top} ${width} ${height}`))).toString();
  if (/<path[^>]*transform=|Gradient/.test(plain)) throw new Error('only plain paths can move');
  const scale = size / width;
  // Lettering stands in a group of its own that is shifted to its place.
  const shift = /<g transform="matrix\(1 0 0 1 (-?[\d.]+) (-?[\d.]+)\)"/.exec(plain);
  const [dx, dy] = [x + Number(shift?.[1] ?? 0) * scale, y + Number(shift?.[2] ?? 0) * scale];
  return (plain.match(/<path[^>]*>/g) ?? []).map((path) => {
    const value = (name: string) => new RegExp(` ${name}="([^"]*)"`).exec(path)?.[1];
    const color = (name: string) => (value(name) === 'none' ? undefined : value(name));
    return {
      d: onlyCubic(value('d') ?? '', (px, py) => [round(dx + px * scale), round(dy + py * scale)]),
      fill: color('fill'),
      stroke: color('stroke'),
      width: color('stroke') && round(Number(value('stroke-width') ?? 1) * scale),
    } as Shape;
  });
}

/** Rewrites quadratic curves as cubic ones and puts every point through `to`. */
function onlyCubic(d: string, to: (x: number, y: number) => number[]) {
  let [x, y] = [0, 0];
  let path = '';
  for (const [, command = '', numbers = ''] of d.matchAll(/([MLQCZ])([^MLQCZ]*)/g)) {
    const n = (numbers.match(/-?[\d.]+(?:e-?\d+)?/g) ?? []).map(Number);
    if (command === 'Q') {
      const [cx = 0, cy = 0, ex = 0, ey = 0] = n;
      n.splice(
        0,
        4,
        x + (2 / 3) * (cx - x),
        y + (2 / 3) * (cy - y),
        ex + (2 / 3) * (cx - ex),
        ey + (2 / 3) * (cy - ey),
        ex,
        ey,
      );
    }
    const points: number[] = [];
    for (let index = 0; index < n.length; index += 2) points.push(...to(n[index] ?? 0, n[index + 1] ?? 0));
    path += (command === 'Q' ? 'C' : command) + points.join(' ');
    [x = x, y = y] = n.slice(-2);
  }
  return path;
}
