import { own, svgFile } from './drawing.ts';
import type { Film, Keys, Part } from './motion.ts';
import { shapeSvg } from './shape.ts';

const round = (value: number) => Math.round(value * 100) / 100;

/**
 * The film as one SVG file that moves by itself, also where it is shown as a plain picture: a browser then
 * needs no player. With `isStill` it stays at its poster moment.
 */
export function animatedSvg(film: Film, isStill = false) {
  const rules: string[] = [];
  const known = new Map<string, string>();

  /** Writes one animated property; parts that move alike share its keyframes. */
  function animated<Value>(keys: Keys<Value> | undefined, part: Part, css: (value: Value) => string) {
    if (!keys) return [];
    const body = keys.map(([at, value]) => `${round(at * 100)}%{${css(value)}}`).join('');
    const name = known.get(body) ?? `k${known.size}`;
    if (!known.has(body)) rules.push(`@keyframes ${name}{${body}}`);
    known.set(body, name);
    return [`${name} ${film.seconds}s ${part.steady ? 'linear' : 'ease-in-out'} infinite`];
  }

  function draw(part: Part): string {
    const { pivot = [0, 0], at = [0, 0], size = 1, turn = 0 } = part;
    const inner = (part.shapes ?? []).map(shapeSvg).join('') + (part.children ?? []).map(draw).join('');
    const animations = [
      ...animated(part.moves, part, ([x, y]) => `translate:${round(at[0] + x)}px ${round(at[1] + y)}px`),
      ...animated(part.turns, part, (value) => `rotate:${round(turn + value)}deg`),
      ...animated(part.sizes, part, ([x, y]) => `scale:${round(size * x)} ${round(size * y)}`),
      ...animated(part.fades, part, (value) => `opacity:${value}`),
    ];
    const style = [
      (at[0] || at[1]) && `translate:${at[0]}px ${at[1]}px`,
      turn && `rotate:${turn}deg`,
      size !== 1 && `scale:${size}`,
      (turn || size !== 1 || animations.length > 0) && `transform-origin:${pivot[0]}px ${pivot[1]}px`,
      animations.length > 0 && `animation:${animations.join(',')}`,
    ]
      .filter(Boolean)
      .join(';');
    return style ? `<g style="${style}">${inner}</g>` : inner;
  }

  const drawn = film.parts.map(draw).join('');
  const moment = round((film.poster ?? 0) * film.seconds);
  if (isStill) rules.push(`*{animation-play-state:paused!important;animation-delay:-${moment}s!important}`);
  return svgFile(own(film.width, film.height, `<style>${rules.join('')}</style>${drawn}`));
}
