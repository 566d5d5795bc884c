import { emblem, place } from '../../art/drawing.ts';
import type { Figure } from './people/figure.ts';

const light = (x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="#fff" opacity=".34"/>`;

const square = ({ ground, body }: Figure, nearness: string, style = ''): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 200 200">${style}<rect width="200" height="200" fill="${ground}"/>${light(100, 102, 72)}<g class="person" transform="${nearness}">${body}</g></svg>`;

/** A learner's picture is always round, and mostly small. */
export const portrait = (figure: Figure): string => square(figure, 'translate(-36 -38) scale(1.36)');

/** As near in small pictures. Phones don't know such a condition: there the person stays where lists need it. */
const NEARER = '<style>@media (max-width:140px){.person{transform:translate(-36px,-38px) scale(1.36)}}</style>';

/** Lists cut a strip out of a teacher's picture: the whole head is in its middle. */
export const teacherPortrait = (figure: Figure): string => square(figure, 'translate(10 10) scale(.9)', NEARER);

const BUBBLE =
  'M220 42C220 33 227 26 236 26L292 26C301 26 308 33 308 42L308 96C308 105 301 112 292 112L240 112L210 124L220 100Z';

/** The same person talks about what they love. The middle is left free for the sign that plays it. */
export const wide = ({ ground, body }: Figure, love: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="1280" height="720" viewBox="0 0 320 180" preserveAspectRatio="xMidYMid slice"><rect width="320" height="180" fill="${ground}"/>${light(67, 78, 88)}<g transform="translate(-41 -36) scale(1.08)">${body}</g><g class="love"><path d="${BUBBLE}" fill="#fff"/>${place(emblem(love), 232, 37, 64)}</g></svg>`;
