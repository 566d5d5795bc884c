import { emblem, own, place, type Drawing } from './drawing.ts';
import { friendSvg, mascotSvg } from './mascot.ts';
import { ink } from './palette.ts';
import { bubble } from './scenes.ts';
import { box, ellipse } from './shape.ts';

const bird = (content: string) => own(200, 200, content);
const shade = (x: number, y: number, rx: number) =>
  `<path d="${ellipse(x, y, rx, rx * 0.12)}" fill="${ink.brown}" opacity="0.16"/>`;
const ground = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

/** The three introductory slides. */
export const slides = {
  together: (): Drawing =>
    own(
      320,
      400,
      ground(160, 210, 140, ink.peach) +
        shade(62, 290, 40) +
        place(bird(friendSvg('green', 'happy')), 4, 172, 122) +
        shade(258, 290, 40) +
        place(bird(friendSvg('blue', 'happy')), 194, 172, 122) +
        shade(160, 336, 70) +
        place(bird(mascotSvg('cheering')), 62, 142, 196) +
        place(bubble, 40, 96, 66) +
        place(emblem('red-heart'), 226, 100, 44) +
        place(emblem('star'), 142, 72, 40),
    ),
  anywhere: (): Drawing =>
    own(
      320,
      400,
      ground(160, 210, 140, '#D9E9FF') +
        `<path d="${box(74, 62, 156, 284, 24)}" fill="${ink.night}"/><path d="${box(83, 74, 138, 260, 15)}" fill="#BFE0FF"/>` +
        `<path d="${box(83, 262, 138, 72, 15)}" fill="#8FC0F5"/>` +
        place(bird(friendSvg('blue', 'talking', { right: 0 })), 84, 150, 136) +
        place(bubble, 98, 92, 62) +
        shade(232, 356, 52) +
        place(bird(mascotSvg('waving')), 164, 226, 142),
    ),
  grow: (): Drawing =>
    own(
      320,
      400,
      ground(160, 210, 140, '#DDF3E6') +
        (
          [
            [34, 316, 72, ink.yellow],
            [106, 268, 72, ink.orangeSoft],
            [178, 220, 108, ink.orange],
          ] as const
        )
          .map(([x, y, width, fill]) => `<path d="${box(x, y, width, 352 - y, 10)}" fill="${fill}"/>`)
          .join('') +
        place(bird(mascotSvg('cheering')), 154, 62, 158) +
        place(emblem('triangular-flag'), 44, 246, 66) +
        place(emblem('trophy'), 112, 208, 58) +
        place(emblem('sparkles'), 84, 90, 56),
    ),
};

export const slideBackdrop = (): Drawing =>
  own(
    390,
    844,
    `<path d="M0 0H390V844H0Z" fill="${ink.cream}"/>` +
      ground(20, 90, 150, '#FFE8CC') +
      ground(380, 700, 210, '#FFE8CC') +
      ground(330, 60, 40, ink.peach) +
      ground(50, 760, 54, ink.peach),
  );
