import { emblem, place } from '../../art/drawing.ts';

const COLOURS: [string, string][] = [
  ['#FFD9B8', '#FF8A3D'],
  ['#BFE3FF', '#2971F0'],
  ['#CFF3DC', '#38A169'],
  ['#FFE7A8', '#F2A71B'],
  ['#E2DAFF', '#7A5AF8'],
  ['#FFD3CE', '#E4573D'],
  ['#C9F0F0', '#1FA3A3'],
  ['#DDF2B8', '#7FAE21'],
];

/** The light and the deep tone of a picture's ground. */
export const groundOf = (colour: number) => COLOURS[colour % COLOURS.length] ?? ['#FFFFFF', '#000000'];

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

/** Soft hills of one colour with an emblem on them. */
export function scene(width: number, height: number, colour: number, name: string): string {
  const [light, deep] = groundOf(colour);
  const size = Math.min(width, height) * 0.56;
  const hill = (top: number, opacity: number, bend: number) =>
    `<path d="M0 ${height * top}C${width * 0.3} ${height * (top - bend)} ${width * 0.6} ${height * (top + bend)} ${width} ${height * (top - bend / 2)}V${height}H0Z" fill="${deep}" opacity="${opacity}"/>`;
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${light}"/>
<circle cx="${width * 0.82}" cy="${height * 0.2}" r="${height * 0.34}" fill="#fff" opacity=".35"/>
${hill(0.7, 0.22, 0.14)}${hill(0.84, 0.35, 0.09)}
${place(emblem(name), (width - size) / 2, (height - size) / 2, size)}`,
  );
}

/** Drawn at the foot of its box; beside words it belongs in the middle. As a share of the box. */
const TOO_LOW: Record<string, number> = { 'credit-card': 5 / 32 };

/** An emblem alone, on nothing or on a round ground. */
export function small(name: string, ground?: number): string {
  if (ground === undefined) return svg(256, 256, place(emblem(name), 8, 8 - 240 * (TOO_LOW[name] ?? 0), 240));
  const disc = `<circle cx="128" cy="128" r="128" fill="${groundOf(ground)[0]}"/>`;
  return svg(256, 256, disc + place(emblem(name), 52, 52, 152));
}

const line = (text: string, x: number, y: number, size: number, colour: string, weight = 700) =>
  `<text x="${x}" y="${y}" font-family="Manrope, Segoe UI, Helvetica, Arial, sans-serif" font-size="${size}" font-weight="${weight}" fill="${colour}">${escaped(text)}</text>`;

/** An emblem with a company's name beside it. */
export const logo = (name: string, colour: string, company: string) =>
  svg(220, 100, place(emblem(name), 14, 18, 64) + line(company, 92, 63, 38, colour, 800));

/** Breaks a text into lines of at most so many letters. */
function wrapped(text: string, letters: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const last = lines.at(-1);
    if (last !== undefined && `${last} ${word}`.length <= letters) lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
  }
  return lines;
}

/** A wide card with a few words on the left and an emblem on the right: banners, slides, certificates. */
export function card(width: number, height: number, colour: number, name: string, title: string, text: string): string {
  const [light, deep] = groundOf(colour);
  // On higher cards, too, the emblem leaves room for the words.
  const unit = Math.min(height, (width * 9) / 16);
  const size = unit * 0.56;
  const big = unit * 0.115;
  const letters = (8 * width) / unit;
  const titles = wrapped(title, letters).map((row, at) =>
    line(row, width * 0.06, height * 0.3 + at * big * 1.2, big, '#111827', 800),
  );
  const below = height * 0.3 + titles.length * big * 1.2;
  const texts = wrapped(text, letters * 1.7).map((row, at) =>
    line(row, width * 0.06, below + at * big * 0.8, big * 0.56, '#4A5568', 500),
  );
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${light}"/>
<circle cx="${width * 0.82}" cy="${height * 0.5}" r="${unit * 0.42}" fill="#fff" opacity=".55"/>
<path d="M0 ${height * 0.93}C${width * 0.3} ${height * 0.84} ${width * 0.7} ${height} ${width} ${height * 0.88}V${height}H0Z" fill="${deep}" opacity=".3"/>
${place(emblem(name), width * 0.82 - size / 2, (height - size) / 2, size)}${titles.join('')}${texts.join('')}`,
  );
}
