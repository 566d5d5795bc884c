import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';

const require = createRequire(import.meta.url);
const faces = {
  // The app's own face for the name; the other one also has Thai letters.
  'Space Grotesk': require.resolve('@expo-google-fonts/space-grotesk/700Bold/SpaceGrotesk_700Bold.ttf'),
  Kanit: require.resolve('@expo-google-fonts/kanit/600SemiBold/Kanit_600SemiBold.ttf'),
};

type Lettering = { size: number; color: string; face?: keyof typeof faces };

/** A line of text as outlines, so that the picture needs no font; its left top corner is at 0, 0. */
export function lettering(text: string, { size, color, face = 'Space Grotesk' }: Lettering) {
  const resvg = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="2000" height="400"><text x="100" y="200" font-family="${face}"` +
      ` font-weight="700" font-size="${size}" fill="${color}">${text}</text></svg>`,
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
