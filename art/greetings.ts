import { emblem, own, place, type Drawing } from './drawing.ts';
import { friendSvg, mascotSvg, type Mood } from './mascot.ts';
import { ink } from './palette.ts';
import { bubble } from './scenes.ts';
import { box, ellipse } from './shape.ts';
import { centred } from './wordmark.ts';

const bird = (content: string) => own(200, 200, content);
const shade = (x: number, y: number, rx: number) =>
  `<path d="${ellipse(x, y, rx, rx * 0.12)}" fill="${ink.brown}" opacity="0.16"/>`;

/** A teacher with a cap before a board, and Tavo who has come to learn. `things` lie around them. */
const classroom = (mood: Mood, things: string): Drawing =>
  own(
    360,
    400,
    `<circle cx="180" cy="212" r="166" fill="${ink.peach}"/>` +
      `<path d="M116 214L112 300M268 214L286 318" stroke="${ink.brown}" stroke-width="9" stroke-linecap="round"/>` +
      `<path d="${box(54, 62, 252, 168, 18)}" fill="${ink.brown}"/>` +
      `<path d="${box(64, 72, 232, 148, 11)}" fill="#2F6B57"/>` +
      centred('Hello!', 180, 104, { size: 34, color: ink.white }, 190) +
      shade(128, 338, 62) +
      place(bird(friendSvg('violet', 'happy', { left: 0, right: 75 })), 38, 166, 180) +
      place(emblem('graduation-cap'), 86, 146, 84) +
      shade(256, 360, 48) +
      place(bird(mascotSvg(mood)), 188, 232, 136) +
      things,
  );

/** Pictures beside the offer of a first lesson. */
export const greetings = {
  abroad: () => classroom('talking', place(bubble, 264, 176, 56)),
  vietnam: () =>
    classroom(
      'cheering',
      place(emblem('wrapped-gift'), 138, 304, 74) +
        place(emblem('party-popper'), 264, 36, 62) +
        place(emblem('star'), 26, 128, 42),
    ),
};
