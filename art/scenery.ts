import { own, place, line, type Drawing } from './drawing.ts';
import { ink } from './palette.ts';
import { box, ellipse } from './shape.ts';

const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}"${more}/>`;

const bigCloud =
  'M24 56C10 56 2 48 2 38C2 28 10 21 20 21C23 9 34 2 47 2C59 2 69 8 73 18C76 16 80 15 84 15C95 15 103 23 104 33C112 34 118 39 118 45C118 52 112 56 104 56Z';
const smallCloud =
  'M18 46C8 46 2 40 2 32C2 24 8 18 16 18C19 8 28 2 38 2C49 2 58 9 60 19C62 18 64 18 66 18C75 18 82 25 83 32C87 33 88 36 88 39C88 43 84 46 78 46Z';

export const cloud = (width: number, height: number, shape: 'small' | 'big'): Drawing =>
  own(
    width,
    height,
    path(shape === 'big' ? bigCloud : smallCloud, ink.white),
    shape === 'big' ? '0 0 120 58' : '0 0 90 48',
  );

const pine = (x: number, top: number, width: number, height: number, color: string) =>
  path(
    `M${x} ${top}L${x + width / 2} ${top + height}L${x - width / 2} ${top + height}Z`,
    color,
    ` stroke="${color}" stroke-width="5" stroke-linejoin="round"`,
  );

const roundTree = (x: number, ground: number, size: number, color: string) =>
  `<path d="M${x} ${ground}L${x} ${ground - size * 0.7}" stroke="${ink.brown}" stroke-width="${size * 0.09}" stroke-linecap="round"/>` +
  path(ellipse(x, ground - size * 0.95, size * 0.36, size * 0.44), color) +
  path(ellipse(x - size * 0.1, ground - size * 1.05, size * 0.15, size * 0.2), ink.white, ' opacity="0.18"');

const hill = (d: string, color: string) => path(d, color);

export const nearTrees = (): Drawing =>
  own(
    100,
    116,
    roundTree(26, 104, 66, '#7FB13C') +
      roundTree(66, 108, 50, ink.leaf) +
      hill('M0 116L0 98C24 90 74 92 100 112L100 116Z', '#8DBB4A'),
  );

export const farTrees = (): Drawing =>
  own(
    190,
    100,
    roundTree(40, 78, 44, ink.leaf) +
      pine(84, 18, 34, 56, '#6FA03A') +
      pine(112, 32, 28, 46, '#86B748') +
      roundTree(150, 80, 48, '#7FB13C') +
      hill('M0 100L0 82C40 62 150 62 190 84L190 100Z', '#B7D47A'),
  );

export const mountain = (): Drawing =>
  own(
    170,
    100,
    path('M6 100L62 26C67 20 73 20 78 26L134 100Z', '#D9BFA0') +
      path('M62 26C67 20 73 20 78 26L92 44L80 50L70 43L58 50L48 44Z', ink.white) +
      path('M74 100L116 48C120 43 126 43 130 48L170 100Z', '#E6D0B4'),
  );

/** Repeats sideways without a seam. */
export const water = (): Drawing =>
  own(
    120,
    40,
    path('M0 10C20 2 40 2 60 10C80 18 100 18 120 10L120 40L0 40Z', '#9ED3F2') +
      path('M0 24C20 18 40 30 60 24C80 18 100 30 120 24L120 40L0 40Z', '#7CC0E8'),
  );

export const river = (): Drawing =>
  own(
    200,
    110,
    place(farTrees(), 5, 0, 190, 100) + place(water(), 0, 76, 100.5, 34) + place(water(), 100, 76, 100, 34),
  );

export const island = (width: number, height: number, trees: boolean): Drawing =>
  own(
    width,
    height,
    path('M8 34C20 24 140 24 152 34C146 52 112 62 80 62C48 62 14 52 8 34Z', '#B98657') +
      path('M4 30C8 16 152 16 156 30C150 42 112 46 80 46C48 46 10 42 4 30Z', ink.leaf) +
      path(ellipse(80, 27, 58, 7), ink.white, ' opacity="0.2"') +
      (trees ? roundTree(48, 28, 30, '#7FB13C') + roundTree(112, 30, 26, '#8DBB4A') : ''),
    trees ? '0 -16 160 80' : '0 14 160 50',
  );

/** The face of a chunky button, with its lower edge in shadow; made to be stretched. */
export const buttonFace = (fill: string, edge: string): Drawing => ({
  ...own(160, 52, path(box(0, 0, 160, 52, 26), edge) + path(box(0, 0, 160, 47, 23.5), fill)),
  stretches: true,
});

export const roundFace = (fill: string, edge: string, size = 40): Drawing =>
  own(
    size,
    size,
    `<circle cx="20" cy="20" r="20" fill="${edge}"/><circle cx="20" cy="19" r="19" fill="${fill}"/>`,
    '0 0 40 40',
  );

/** The light that falls on a button from above; made to be stretched. */
export const gloss = (): Drawing => ({
  ...own(160, 52, path(box(10, 4, 140, 16, 8), ink.white, ' opacity="0.22"')),
  stretches: true,
});

export const dashedLink = (): Drawing =>
  own(
    100,
    240,
    `<path d="M96 4C34 22 4 96 4 236" fill="none" stroke="#957D5B" stroke-width="4" stroke-dasharray="1 11" stroke-linecap="round"/>`,
  );

export const lessonBackdrop = (): Drawing =>
  own(
    343,
    120,
    path(box(0, 0, 343, 120, 16), '#FFE3C7') +
      path(ellipse(40, 20, 60, 46), ink.peach) +
      path(ellipse(310, 108, 70, 50), '#FFCF9F') +
      place(cloud(90, 48, 'small'), 246, 18, 70, 38) +
      place(cloud(120, 58, 'big'), 24, 56, 80, 40) +
      path(
        'M150 34L152 40L158 42L152 44L150 50L148 44L142 42L148 40Z M214 70L216 75L221 77L216 79L214 84L212 79L207 77L212 75Z',
        ink.yellow,
      ),
  );

/** Repeats sideways without a seam. Its middle is a clearing: there stands who is on the page. */
export const meadow = (): Drawing =>
  own(
    480,
    72,
    roundTree(22, 64, 36, ink.leaf) +
      pine(58, 24, 20, 34, '#86B748') +
      roundTree(98, 59, 41, '#7FB13C') +
      pine(134, 20, 16, 28, '#86B748') +
      roundTree(348, 53, 33, ink.leaf) +
      roundTree(388, 60, 42, '#7FB13C') +
      pine(424, 26, 20, 34, '#86B748') +
      pine(446, 36, 16, 26, ink.leaf) +
      path('M0 56C90 56 150 34 240 34C330 34 390 56 480 56L480 72L0 72Z', '#B7D47A') +
      path('M0 65C80 58 160 58 240 63C320 68 400 72 480 65L480 72L0 72Z', '#9CC25A'),
  );

/** The handle with which a panel is pushed away to the right. */
export const panelHandle = (): Drawing =>
  own(
    28,
    64,
    `<path d="M28 0L14 0C6 0 1 6 1 14L1 50C1 58 6 64 14 64L28 64Z" fill="${ink.white}" stroke="${ink.gray300}"/>` +
      place(line('chevron-right', ink.gray700), 4, 21, 22),
  );

export const noPicture = (): Drawing => own(60, 60, place(line('photo', ink.gray400, 48), 6, 6, 48));

/** A small round button: its own ground and a light edge make it seen on any picture, and it covers no face. */
export const playMark = (): Drawing =>
  own(
    56,
    56,
    `<circle cx="28" cy="28" r="20.5" fill="${ink.night}" fill-opacity="0.88" stroke="${ink.white}" stroke-width="2.5"/>` +
      path(
        'M23.5 20.6C23.5 19.2 25 18.4 26.2 19.1L37 26.4C38.1 27.2 38.1 28.8 37 29.6L26.2 36.9C25 37.6 23.5 36.8 23.5 35.4Z',
        ink.white,
      ),
  );
