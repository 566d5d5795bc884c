import { ink } from '../../art/palette.ts';
import { box, ellipse, mirrored } from '../../art/shape.ts';

/** What Tavo travels with where no emblem is large enough to sit in; all in a square of 300 units. */
const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const stroke = (d: string, color: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;

export const lake = path(ellipse(150, 222, 112, 17), '#7CC0E8') + path(ellipse(138, 218, 74, 6), '#9ED3F2');

export const sails =
  stroke('M172 48L172 196', ink.brown, 6) +
  path('M164 54L164 178L86 178C110 146 142 104 164 54Z', ink.yellow) +
  path('M180 66L180 178L216 178C212 138 200 98 180 66Z', ink.peach);
export const hull =
  path('M70 186L232 186C226 214 208 228 186 228L112 228C90 228 76 210 70 186Z', ink.red) +
  path('M70 186L232 186C231 192 229 197 227 201L75 201C73 197 71 192 70 186Z', ink.white);

const envelope = 'M150 6C198 6 226 40 226 76C226 110 196 132 176 152L124 152C104 132 74 110 74 76C74 40 102 6 150 6Z';
const stripe = 'M150 6C122 16 108 44 108 78C108 110 124 134 134 152L124 152C104 132 74 110 74 76C74 40 102 6 150 6Z';
export const balloon =
  path(envelope, ink.yellow) +
  [stripe, mirrored(stripe, 150)].map((d) => path(d, ink.red)).join('') +
  stroke('M127 152L122 206M173 152L178 206', ink.brown, 3);
export const basket = path(box(114, 200, 72, 38, 10), '#B98657') + path(box(110, 196, 80, 11, 5.5), ink.brown);

const fin = 'M112 134C84 148 76 172 80 204L116 190Z';
export const rocket =
  path('M132 196C132 222 142 238 150 250C158 238 168 222 168 196Z', ink.yellow) +
  [fin, mirrored(fin, 150)].map((d) => path(d, ink.red)).join('') +
  path(
    'M150 4C186 34 202 76 202 120C202 152 194 180 184 200L116 200C106 180 98 152 98 120C98 76 114 34 150 4Z',
    '#E9EEF8',
  ) +
  path('M150 4C167 18 180 36 188 56L112 56C120 36 133 18 150 4Z', ink.red) +
  path(ellipse(150, 112, 42), ink.night) +
  path(ellipse(150, 112, 35), ink.sky);
