/** One filled or stroked path. Only absolute M, L, C and Z, so that it can become SVG and an animation alike. */
export type Shape = { d: string; fill?: string; stroke?: string; width?: number; opacity?: number };

/** Shapes that move together, turned by `turn` degrees about `pivot`. */
export type Group = { name: string; shapes: Shape[]; pivot?: [number, number]; turn?: number };

const round = (value: number) => Math.round(value * 100) / 100;

export function ellipse(cx: number, cy: number, rx: number, ry = rx) {
  const kx = rx * 0.5523;
  const ky = ry * 0.5523;
  const at = (...values: number[]) => values.map(round).join(' ');
  return (
    `M${at(cx, cy - ry)}C${at(cx + kx, cy - ry, cx + rx, cy - ky, cx + rx, cy)}` +
    `C${at(cx + rx, cy + ky, cx + kx, cy + ry, cx, cy + ry)}` +
    `C${at(cx - kx, cy + ry, cx - rx, cy + ky, cx - rx, cy)}` +
    `C${at(cx - rx, cy - ky, cx - kx, cy - ry, cx, cy - ry)}Z`
  );
}

export function box(x: number, y: number, w: number, h: number, r = 0) {
  const k = r * 0.4477;
  const at = (...values: number[]) => values.map(round).join(' ');
  return (
    `M${at(x + r, y)}L${at(x + w - r, y)}C${at(x + w - k, y, x + w, y + k, x + w, y + r)}` +
    `L${at(x + w, y + h - r)}C${at(x + w, y + h - k, x + w - k, y + h, x + w - r, y + h)}` +
    `L${at(x + r, y + h)}C${at(x + k, y + h, x, y + h - k, x, y + h - r)}` +
    `L${at(x, y + r)}C${at(x, y + k, x + k, y, x + r, y)}Z`
  );
}

/** The same path mirrored at the vertical line through `axis`. */
export function mirrored(d: string, axis = 100) {
  let isX = true;
  return d.replace(/[MLCZ]|-?[\d.]+/g, (token) => {
    if (/[MLCZ]/.test(token)) {
      isX = true;
      return token;
    }
    isX = !isX;
    return isX ? token : String(round(2 * axis - Number(token)));
  });
}

export function shapeSvg({ d, fill = 'none', stroke, width, opacity }: Shape) {
  const line = stroke
    ? ` stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`
    : '';
  return `<path d="${d}" fill="${fill}"${line}${opacity === undefined ? '' : ` opacity="${opacity}"`}/>`;
}

export function groupSvg({ shapes, pivot, turn }: Group) {
  const inner = shapes.map(shapeSvg).join('');
  return turn && pivot ? `<g transform="rotate(${turn} ${pivot[0]} ${pivot[1]})">${inner}</g>` : inner;
}
