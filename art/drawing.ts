import { createRequire } from 'node:module';

import { ink } from './palette.ts';

/** One picture: its natural size in points and what is inside its `<svg>`; one that `stretches` fills any box. */
export type Drawing = { width: number; height: number; viewBox?: string; body: string; stretches?: boolean };

export function svgFile({ width, height, viewBox = `0 0 ${width} ${height}`, body, stretches }: Drawing) {
  const size = `width="${width}" height="${height}" viewBox="${viewBox}"`;
  const fit = stretches ? ' preserveAspectRatio="none"' : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}${fit}>${body}</svg>`;
}

type IconSet = {
  icons: Record<string, { body: string; width?: number; height?: number }>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
};

const require = createRequire(import.meta.url);
/** Megabytes each: read when their first icon is drawn. */
const sets = {
  tabler: () => require('@iconify-json/tabler/icons.json') as IconSet,
  'fluent-emoji-flat': () => require('@iconify-json/fluent-emoji-flat/icons.json') as IconSet,
  'circle-flags': () => require('@iconify-json/circle-flags/icons.json') as IconSet,
  logos: () => require('@iconify-json/logos/icons.json') as IconSet,
};
type SetName = keyof typeof sets;

function fromSet(setName: SetName, name: string) {
  const set = sets[setName]();
  const icon = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? ''];
  if (!icon) throw new Error(`${setName} has no icon "${name}"`);
  return { body: icon.body, width: icon.width ?? set.width ?? 16, height: icon.height ?? set.height ?? 16 };
}

function scaled(setName: SetName, name: string, size: number): Drawing {
  const { body, width, height } = fromSet(setName, name);
  if (width > height * 1.5)
    return { width: size, height: Math.ceil((size * height) / width), viewBox: `0 0 ${width} ${height}`, body };
  const longest = Math.max(width, height);
  const box = `${(width - longest) / 2} ${(height - longest) / 2} ${longest} ${longest}`;
  return { width: size, height: size, viewBox: box, body };
}

/** The family draws a dot as a line without a length. */
const DOT = /h\.01/g;

/** An outline icon of the app's one icon family; its lines stay 2 points wide when it is drawn larger. */
export function line(name: string, color: string = ink.gray900, size = 24): Drawing {
  const width = Math.min(2, Math.round((48 / size) * 100) / 100);
  const r = (2 - width) / 2;
  const dot = `m${-r} 0a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0m${r} 0`;
  const { body } = fromSet('tabler', name);
  return {
    width: size,
    height: size,
    viewBox: '0 0 24 24',
    body: (r > 0 ? body.replace(DOT, dot) : body)
      .replaceAll('currentColor', color)
      .replaceAll('stroke-width="2"', `stroke-width="${width}"`),
  };
}

/** A coloured emblem. */
export const emblem = (name: string, size = 32) => scaled('fluent-emoji-flat', name, size);

export const flag = (name: string, size = 24) => scaled('circle-flags', name, size);

export const flagNames = () => Object.keys(sets['circle-flags']().icons);

/** Another company's mark, where a button names that company. */
export const brand = (name: string, size = 24) => scaled('logos', name, size);

/** A drawing of our own. */
export const own = (width: number, height: number, body: string, viewBox?: string): Drawing => ({
  width,
  height,
  viewBox,
  body,
});

/** Places one drawing inside another, at a position and size of the outer one. A lifted wing may reach beyond them. */
export function place({ width, height, viewBox, body }: Drawing, x: number, y: number, w: number, h = w) {
  const box = viewBox ?? `0 0 ${width} ${height}`;
  return `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="${box}" overflow="visible">${body}</svg>`;
}

/** A filled shape of the same family, for what is chosen, done or rated. */
export const solid = (name: string, color: string, size?: number) => line(`${name}-filled`, color, size);

/** An outline icon on a coloured disc. */
export function disc(name: string, fill: string, color: string, size = 40): Drawing {
  const inner = size * 0.56;
  const at = (size - inner) / 2;
  return own(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${fill}"/>` +
      place(line(name, color, inner), at, at, inner),
  );
}
