import { emblem, line, own, place } from '../../art/drawing.ts';
import { friendSvg, mascotSvg } from '../../art/mascot.ts';
import { ink } from '../../art/palette.ts';
import { box, ellipse } from '../../art/shape.ts';
import { centred, paragraph } from '../../art/wordmark.ts';
import { type Language, languageOf } from '../http/languageOf.ts';
import { figure } from './people/figure.ts';
import { lookOf } from './people/looks.ts';
import { svg } from './scene.ts';

const disc = (x: number, y: number, r: number, fill: string) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
const path = (d: string, fill: string, opacity = 1) => `<path d="${d}" fill="${fill}" opacity="${opacity}"/>`;

/** Somebody's face in the middle of a frame of any outline. */
function person(id: number, x: number, y: number, size: number, frame: string): string {
  const { ground, body } = figure(lookOf(id));
  const at = `translate(${x - 100 * size} ${y - 104 * size}) scale(${size})`;
  return `<clipPath id="p${id}"><path d="${frame}"/></clipPath><g clip-path="url(#p${id})">${path(frame, ground)}<g transform="${at}">${body}</g></g>`;
}

const bird = (drawn: string, x: number, y: number, size: number) => place(own(200, 200, drawn), x, y, size);
const shadow = (x: number, y: number, rx: number) => path(ellipse(x, y, rx, rx * 0.12), '#0B1F4A', 0.25);
const hill = (fill: string) => path('M470 600C640 500 980 500 1200 556L1200 600Z', fill);
const spoken = (x: number, y: number, width: number, height: number, tail: string, fill: string = ink.white) =>
  path(box(x, y, width, height, height * 0.45), fill) + path(tail, fill);

interface Banner {
  fill: string;
  words: Record<Language, [title: string, text: string]>;
  picture: () => string;
}

/** The first thing on the first page: a lesson as it is, Tavo and a teacher who talk. */
function oneTalk(): string {
  const button = (x: number, name: string, fill: string) =>
    disc(x, 412, 42, ink.white) + disc(x, 412, 34, fill) + place(line(name, ink.white, 40), x - 20, 392, 40);
  return (
    disc(905, 320, 350, '#3B7BF2') +
    disc(905, 320, 250, ink.yellow) +
    hill('#1749A8') +
    path(box(790, 44, 362, 362, 70), ink.white) +
    person(501, 971, 225, 2, box(806, 60, 330, 330, 56)) +
    button(926, 'microphone', ink.night) +
    button(1016, 'phone', ink.red) +
    shadow(712, 566, 110) +
    bird(mascotSvg('talking'), 552, 268, 330) +
    spoken(574, 126, 190, 98, 'M640 216L690 268L706 210Z') +
    centred('Hello!', 669, 174, { size: 50, color: ink.gray900, face: 'Manrope' })
  );
}

function inAGroup(): string {
  const round = (id: number, x: number, y: number, r: number) =>
    disc(x, y, r + 12, ink.white) + person(id, x, y, r / 77, ellipse(x, y, r));
  return (
    disc(900, 310, 350, '#2FA37C') +
    hill('#0E4F3B') +
    round(1107, 742, 150, 92) +
    round(1112, 952, 128, 104) +
    round(1106, 1088, 302, 84) +
    round(1109, 972, 456, 104) +
    shadow(728, 558, 104) +
    bird(mascotSvg('cheering'), 578, 256, 310) +
    spoken(1040, 40, 120, 76, 'M1060 104L1044 140L1092 110Z', ink.yellow) +
    [1074, 1100, 1126].map((x) => disc(x, 78, 8, ink.gray900)).join('')
  );
}

function withAFriend(): string {
  const paper = [
    [640, 90, ink.yellow],
    [1120, 120, '#7CE0D3'],
    [760, 50, ink.orange],
    [1010, 60, ink.white],
    [590, 240, '#7CE0D3'],
  ] as const;
  return (
    disc(895, 320, 350, '#A04A91') +
    disc(895, 340, 250, ink.yellow) +
    paper
      .map(
        ([x, y, fill], at) =>
          `<rect x="${x}" y="${y}" width="34" height="16" rx="5" fill="${fill}" transform="rotate(${at * 50 - 40} ${x} ${y})"/>`,
      )
      .join('') +
    hill('#571B4C') +
    shadow(722, 552, 108) +
    shadow(1036, 552, 108) +
    bird(mascotSvg('cheering'), 560, 236, 330) +
    bird(friendSvg('teal', 'cheering'), 872, 236, 330) +
    place(emblem('wrapped-gift'), 792, 372, 180)
  );
}

const BANNERS: Record<string, Banner> = {
  1: {
    fill: '#1F5FD0',
    words: {
      en: ['One talk a day', '25 minutes change how you speak'],
      vi: ['Mỗi ngày một\u00a0buổi', '25 phút thay đổi cách bạn nói'],
      th: ['คุยกัน\u200bวันละครั้ง', '25 นาที เปลี่ยน\u200bการพูดของคุณ'],
    },
    picture: oneTalk,
  },
  2: {
    fill: '#146B50',
    words: {
      en: ['Talk in a\u00a0group', 'Meet learners from everywhere'],
      vi: ['Nói theo nhóm', 'Gặp người học từ\u00a0khắp nơi'],
      th: ['คุยเป็น\u200bกลุ่ม', 'พบเพื่อนผู้เรียน\u200bจากทุกที่'],
    },
    picture: inAGroup,
  },
  3: {
    fill: '#7A2F6E',
    words: {
      en: ['Bring a\u00a0friend', 'You both get free sessions'],
      vi: ['Rủ\u00a0bạn cùng\u00a0học', 'Cả hai đều được tặng buổi học'],
      th: ['ชวนเพื่อน\u200bมาเรียน', 'ได้คาบเรียนฟรี\u200bทั้งคู่'],
    },
    picture: withAFriend,
  },
};

/** "1-vi" is the first one in Vietnamese; without a language it is in English. */
export function banner(name: string): string | undefined {
  const [id = '', language] = name.split('-');
  const found = BANNERS[id];
  if (!found) return undefined;
  const { fill, words, picture } = found;
  const [title, text] = words[languageOf(language)];
  // Vietnamese lines are longer, and the app's own face has no Thai letters.
  const face = language === 'th' ? 'Kanit' : 'Manrope';
  const heading = paragraph(title, 64, 200, 520, { size: language === 'vi' ? 102 : 116, color: ink.white, face }, 1.08);
  const below = paragraph(text, 64, heading.end + 86, 480, { size: 50, color: ink.white, face }, 1.24);
  const ground = path('M0 0H1200V600H0Z', fill);
  return svg(1200, 600, ground + picture() + heading.body + below.body);
}
