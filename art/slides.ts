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
        shade(56, 274, 38) +
        place(bird(friendSvg('teal', 'happy')), -4, 158, 122) +
        shade(264, 274, 38) +
        place(bird(friendSvg('violet', 'happy')), 202, 158, 122) +
        shade(160, 336, 70) +
        place(bird(mascotSvg('happy')), 69, 152, 182) +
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
        place(bird(friendSvg('violet', 'talking', { right: 0 })), 84, 150, 136) +
        place(bubble, 92, 84, 56) +
        place(emblem('graduation-cap'), 122, 140, 60) +
        shade(232, 356, 52) +
        place(bird(mascotSvg('waving')), 164, 226, 142),
    ),
  topics: (): Drawing =>
    own(
      320,
      400,
      ground(160, 210, 140, '#DDF3E6') +
        (
          [
            ['airplane', 34, 112, 58],
            ['musical-notes', 112, 66, 44],
            ['soccer-ball', 190, 70, 46],
            ['pizza', 246, 126, 52],
            ['alarm-clock', 18, 216, 54],
            ['camera', 256, 222, 50],
          ] as const
        )
          .map(([name, x, y, size]) => place(emblem(name), x, y, size))
          .join('') +
        shade(160, 352, 92) +
        place(emblem('books'), 92, 252, 136, 104) +
        place(bird(mascotSvg('cheering')), 72, 112, 176),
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
