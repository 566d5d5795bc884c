import { createRequire } from 'node:module';

import { Resvg } from '@resvg/resvg-js';

const require = createRequire(import.meta.url);
const faces = {
  // The app's own face for the name, and the one for everything else; a third also has Thai letters.
  'Space Grotesk': require.resolve('@expo-google-fonts/space-grotesk/700Bold/SpaceGrotesk_700Bold.ttf'),
  Manrope: require.resolve('@expo-google-fonts/manrope/800ExtraBold/Manrope_800ExtraBold.ttf'),
  Kanit: require.resolve('@expo-google-fonts/kanit/600SemiBold/Kanit_600SemiBold.ttf'),
};

export type Lettering = { size: number; color: string; face?: keyof typeof faces };

const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Where the letters of a line begin and stand while it is turned into outlines. */
const START = [100, 200] as const;

function outlines(text: string, { size, color, face = 'Space Grotesk' }: Lettering) {
  const resvg = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="2000" height="400"><text x="${START[0]}" y="${START[1]}" font-family="${face}"` +
      ` font-weight="700" font-size="${size}" fill="${color}">${escaped(text)}</text></svg>`,
    { font: { loadSystemFonts: false, fontFiles: [faces[face]] } },
  );
  const bounds = resvg.getBBox();
  if (!bounds) throw new Error(`nothing to draw in "${text}"`);
  const paths = resvg.toString().match(/<path[^>]*>/g) ?? [];
  const body = paths
    .join('')
    .replace(/\d+\.\d+/g, (digits) => String(Math.round(Number(digits) * 10) / 10))
    .replace(/ ([A-Z]) /g, '$1')
    .replace(/ stroke="none"/g, '');
  return { body, bounds };
}

/** A line of text as outlines, so that the picture needs no font; its left top corner is at 0, 0. */
export function lettering(text: string, style: Lettering) {
  const { body, bounds } = outlines(text, style);
  return {
    body: `<g transform="translate(${-bounds.x} ${-bounds.y})">${body}</g>`,
    width: bounds.width,
    height: bounds.height,
  };
}

/** The same, centred on a point and made smaller where it would be wider than `room`. */
export function centred(text: string, x: number, y: number, style: Lettering, room = Infinity) {
  if (!text) return '';
  const { body, width, height } = lettering(text, style);
  const scale = Math.min(1, room / width);
  const at = [x - (width * scale) / 2, y - (height * scale) / 2].map((value) => value.toFixed(1));
  return `<g transform="translate(${at.join(' ')}) scale(${scale.toFixed(3)})">${body}</g>`;
}

/**
 * Breaks a text into lines no wider than `room`, also where an invisible space allows it, as in Thai. The first one's
 * letters stand on `y`, the last one's on `end`.
 */
export function paragraph(text: string, x: number, y: number, room: number, style: Lettering, leading = 1.25) {
  const rows: (ReturnType<typeof outlines> & { words: string })[] = [];
  const drawnOf = (words: string) => outlines(words.replaceAll('\u200b', '').trimEnd(), style);
  for (const word of text.split(/(?<=[ \u200b])/)) {
    const last = rows.at(-1);
    const words = last ? last.words + word : word;
    const drawn = drawnOf(words);
    if (last && drawn.bounds.width <= room) rows[rows.length - 1] = { words, ...drawn };
    else rows.push({ words: word, ...(last ? drawnOf(word) : drawn) });
  }
  const at = (row: number) => y + row * style.size * leading;
  const body = rows.map(
    (row, index) => `<g transform="translate(${x - START[0]} ${at(index) - START[1]})">${row.body}</g>`,
  );
  return { body: body.join(''), end: at(rows.length - 1), width: Math.max(...rows.map(({ bounds }) => bounds.width)) };
}
