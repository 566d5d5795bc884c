import { emblem, line, own, place, type Drawing } from './drawing.ts';
import { friendSvg, mascotSvg, type Mood, type Pose } from './mascot.ts';
import { ink } from './palette.ts';
import { ellipse } from './shape.ts';
import { centred } from './wordmark.ts';

const bird = (content: string) => own(200, 200, content);
const tavoOf = (mood: Mood, pose?: Pose) => bird(mascotSvg(mood, pose));
const shadow = (x: number, y: number, rx: number) =>
  `<path d="${ellipse(x, y, rx, 7)}" fill="${ink.brown}" opacity="0.14"/>`;

/** Tavo in a mood, with something that tells what it is about: an emblem at its side, over the right wing. */
export function tavo(mood: Mood, held?: string | Drawing, size = 180): Drawing {
  if (!held) return own(size, size, shadow(100, 182, 62) + mascotSvg(mood), '-6 -6 212 212');
  const thing = place(typeof held === 'string' ? emblem(held) : held, 134, 108, 84);
  const pose = mood === 'waving' ? { left: 108, right: 0 } : undefined;
  return own(size, size, shadow(100, 182, 62) + mascotSvg(mood, pose) + thing, '-10 -8 232 232');
}

/** Tavo's face on a disc, for round frames and places without a picture of their own. */
export const portrait = (size: number, fill: string = ink.peach, mood: Mood = 'happy'): Drawing =>
  own(
    size,
    size,
    `<circle cx="100" cy="100" r="100" fill="${fill}"/>${place(tavoOf(mood, { bust: true }), 14, 7, 172)}`,
    '0 0 200 200',
  );

/** The same on a square, for frames that cut their picture round themselves. */
export const tile = (size: number): Drawing =>
  own(
    size,
    size,
    `<path d="M0 0H200V200H0Z" fill="${ink.sky}"/>${place(tavoOf('happy', { bust: true }), 28, 24, 144)}`,
    '0 0 200 200',
  );

/** A speech bubble with the three dots of somebody who is talking. */
export const bubble: Drawing = own(
  32,
  32,
  `<path d="M6 4L26 4C28.5 4 30 5.5 30 8L30 20C30 22.5 28.5 24 26 24L14 24L6 30L7 24L6 24C3.5 24 2 22.5 2 20L2 8C2 5.5 3.5 4 6 4Z" fill="${ink.blue}"/>` +
    [10, 16, 22].map((x) => `<circle cx="${x}" cy="14" r="2" fill="${ink.white}"/>`).join(''),
);

export const friends = (width: number, height: number): Drawing =>
  own(
    width,
    height,
    shadow(66, 150, 46) +
      shadow(254, 150, 46) +
      place(bird(friendSvg('violet', 'happy')), -4, 20, 140) +
      place(bird(friendSvg('teal', 'happy')), 184, 20, 140) +
      shadow(160, 170, 56) +
      place(tavoOf('happy'), 70, 2, 180),
    '-8 -6 336 190',
  );

export const conversation = (width: number, height: number): Drawing =>
  own(
    width,
    height,
    place(bird(friendSvg('violet', 'cheering', { bust: true })), 0, 22, 140) +
      place(tavoOf('cheering', { bust: true }), 118, 0, 164),
    '6 0 280 162',
  );

/** A finger's way to a microphone: press and hold, then talk. */
export const holdToTalk = (): Drawing =>
  own(
    280,
    140,
    `<circle cx="196" cy="72" r="58" fill="${ink.peach}"/><circle cx="196" cy="72" r="42" fill="${ink.orange}"/>` +
      place(line('microphone', ink.white, 50), 171, 46, 50) +
      place(emblem('backhand-index-pointing-up'), 186, 82, 52) +
      place(tavoOf('talking'), 6, 8, 128),
  );

/** The learner's way in is closed: Tavo sleeps beside a lock. */
export const blockedAccess = (): Drawing =>
  own(
    180,
    160,
    `<circle cx="90" cy="80" r="72" fill="${ink.cream}"/>` +
      shadow(84, 145, 50) +
      place(tavoOf('sleeping'), 16, 12, 136) +
      place(emblem('locked'), 112, 84, 62) +
      centred('z', 134, 40, { size: 26, color: ink.brown }) +
      centred('z', 152, 20, { size: 18, color: ink.brown }),
  );

/** The name artwork: the figure over the product's name. */
export const figureWithName = (): Drawing =>
  own(100, 122, place(tavoOf('waving'), -2, -2, 98) + centred('Tavo', 50, 108, { size: 31, color: ink.orange }));

/** What Tavo asks for, in a bubble that points at it on the left. */
export const question = (first: string, second: string, face: 'Space Grotesk' | 'Kanit' = 'Space Grotesk'): Drawing =>
  own(
    190,
    96,
    `<path d="M30 4L172 4C181 4 187 10 187 19L187 77C187 86 181 92 172 92L30 92C21 92 15 86 15 77L15 62L2 52L15 42L15 19C15 10 21 4 30 4Z" fill="${ink.cream}" stroke="${ink.orangeSoft}" stroke-width="2" stroke-linejoin="round"/>` +
      centred(first, 101, 35, { size: 15, color: ink.bark, face }, 140) +
      centred(second, 101, 61, { size: 18, color: ink.brown, face }, 140),
  );

/** A ribbon with a word on it. */
export function ribbon(text: string, face: 'Space Grotesk' | 'Kanit' = 'Space Grotesk', width = 200): Drawing {
  const right = width - 2;
  return own(
    width,
    52,
    `<path d="M2 14L28 14L28 50L2 50L12 32Z M${right} 14L${right - 26} 14L${right - 26} 50L${right} 50L${right - 10} 32Z" fill="${ink.orangeDeep}"/>` +
      `<path d="M20 2L${right - 18} 2L${right - 18} 42L20 42Z" fill="${ink.orange}"/>` +
      centred(text, width / 2, 22, { size: 22, color: ink.bark, face }),
  );
}

/** The gift voucher; its amount is written over the empty paper on the right. */
export const voucher = (): Drawing =>
  own(
    351,
    296,
    `<path d="M118 66L330 66C337 66 342 71 342 78L342 128C333 128 326 135 326 144C326 153 333 160 342 160L342 214C342 221 337 226 330 226L118 226Z" fill="${ink.white}"/>` +
      `<path d="M118 66L22 66C15 66 10 71 10 78L10 128C19 128 26 135 26 144C26 153 19 160 10 160L10 214C10 221 15 226 22 226L118 226Z" fill="${ink.yellow}"/>` +
      `<path d="M132 78L132 216" stroke="${ink.gray300}" stroke-width="3" stroke-dasharray="2 9" stroke-linecap="round"/>` +
      place(tavoOf('cheering'), -2, 78, 132) +
      place(emblem('wrapped-gift'), 268, 20, 74) +
      place(emblem('party-popper'), 24, 20, 56),
  );

/** The badge behind a quiz score. */
export function scoreBadge(): Drawing {
  const petals = Array.from({ length: 16 }, (_, index) => {
    const angle = (index * Math.PI) / 8;
    return `<circle cx="${(140 + 112 * Math.cos(angle)).toFixed(1)}" cy="${(140 + 112 * Math.sin(angle)).toFixed(1)}" r="25"/>`;
  });
  return own(
    280,
    280,
    `<g fill="${ink.yellow}">${petals.join('')}<circle cx="140" cy="140" r="114"/></g>` +
      `<circle cx="140" cy="140" r="104" fill="${ink.bark}"/>` +
      `<circle cx="140" cy="140" r="94" fill="none" stroke="${ink.yellow}" stroke-width="3" stroke-dasharray="1 10" stroke-linecap="round"/>`,
  );
}

/** A map pin with Tavo in it: "you are here". */
export const herePin = (): Drawing =>
  own(
    52,
    60,
    `<path d="M26 59C18 49 2 41 2 25C2 11 12 1 26 1C40 1 50 11 50 25C50 41 34 49 26 59Z" fill="${ink.orange}"/>` +
      place(portrait(40, ink.cream), 6, 5, 40),
  );

/** A small tag with a flag and a word. */
export const tag = (text: string): Drawing =>
  own(
    64,
    22,
    `<path d="M0 6C0 2 2 0 6 0L58 0C62 0 64 2 64 6L64 16C64 20 62 22 58 22L6 22C2 22 0 20 0 16Z" fill="${ink.blue}"/>` +
      centred(text, 32, 11, { size: 12.5, color: ink.white }),
  );

/** Round the clock, every day. */
export const allDay = (): Drawing =>
  own(
    34,
    34,
    `<circle cx="17" cy="17" r="17" fill="${ink.white}"/>` + centred('24/7', 17, 17, { size: 9.5, color: ink.orange }),
  );
