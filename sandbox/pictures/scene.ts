import { emblem, place } from '../../art/drawing.ts';

/** Around the circle of colours, so that neighbours go well together. */
const COLOURS: [light: string, deep: string][] = [
  ['#FFD3CE', '#E4573D'],
  ['#FFD9B8', '#FF8A3D'],
  ['#FFE7A8', '#F2A71B'],
  ['#DDF2B8', '#7FAE21'],
  ['#CFF3DC', '#38A169'],
  ['#C9F0F0', '#1FA3A3'],
  ['#BFE3FF', '#2971F0'],
  ['#E2DAFF', '#7A5AF8'],
];
/** What follows one another looks different. */
const ORDER = [1, 6, 4, 2, 7, 0, 5, 3];

/** The light and the deep tone of a picture's ground, or of one so many steps further around the circle. */
export const groundOf = (colour: number, steps = 0) =>
  COLOURS[((ORDER[colour % ORDER.length] ?? 0) + steps + COLOURS.length) % COLOURS.length] ?? ['#FFFFFF', '#000000'];

export const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;

/** What stands at the horizon and what lies before it, in a box of 160 by 90. */
const LANDS: [far: string, near: string][] = [
  ['M0 63C48 50 96 76 160 57V90H0Z', 'M0 76C48 68 96 84 160 72V90H0Z'],
  [
    'M0 62V50H11V38H25V54H35V28H48V48H60V58H100V44H111V32H126V52H137V40H151V56H160V90H0Z',
    'M0 74C50 66 110 66 160 76V90H0Z',
  ],
  [
    'M0 60Q10 50 20 60T40 60T60 60T80 60T100 60T120 60T140 60T160 60V90H0Z',
    'M0 75Q16 64 32 75T64 75T96 75T128 75T160 75V90H0Z',
  ],
  ['M0 62L25 30Q29 25 33 30L60 64L78 50L96 64L122 36Q126 32 130 36L160 68V90H0Z', 'M0 72C40 80 110 64 160 78V90H0Z'],
  [
    'M0 66L9 40L18 62L29 32L40 64L50 46L60 66H102L112 42L121 62L133 30L144 62L152 44L160 60V90H0Z',
    'M0 70C60 62 90 82 160 70V90H0Z',
  ],
];

/** Where the sun stands and how large it is, as shares of the height; from the left or the right edge. */
const SUNS: [aside: number, top: number, radius: number][] = [
  [0.32, 0.2, 0.34],
  [0.3, 0.62, 0.4],
  [0.3, 0.22, 0.13],
];

interface Scene {
  emblem: string;
  ground: [light: string, deep: string];
  /** Every number has a landscape of its own: none comes back before the thirtieth. */
  land?: number;
  /** How high the middle of the emblem and how large it is, as shares of the height. */
  at?: [middle: number, size: number];
}

/** An emblem before a landscape of one colour. */
export function scene(
  width: number,
  height: number,
  { emblem: name, ground: [light, deep], land = 0, at: [middle, share] = [0.45, 0.62] }: Scene,
): string {
  const size = Math.min(width, height) * share;
  const [far, near] = LANDS[land % LANDS.length] ?? ['', ''];
  const [aside, top, radius] = SUNS[land % SUNS.length] ?? [0, 0, 0];
  const isMirrored = land % 2 === 1;
  const sun = `<circle cx="${width - aside * height}" cy="${top * height}" r="${radius * height}" fill="#fff" opacity=".4"/>`;
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${light}"/>
<g${isMirrored ? ` transform="translate(${width} 0) scale(-1 1)"` : ''}>${sun}<g fill="${deep}" transform="scale(${width / 160} ${height / 90})"><path d="${far}" fill="${light}"/><path d="${far}" opacity=".22"/><path d="${near}" opacity=".35"/></g></g>
${place(emblem(name), (width - size) / 2, height * middle - size / 2, size)}`,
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
