import { tagById, topicById } from '../library/library.ts';
import { slidesOf } from '../library/slides.ts';
import { teacherById } from '../library/teachers.ts';
import { EMBLEMS, slideEmblem, tagEmblem, topicEmblem } from './emblems.ts';
import { levelPicture } from './levels.ts';
import { figure, portrait, wide } from './portrait.ts';
import type { Figure } from './portrait.ts';
import { qrCode } from './qrCode.ts';
import { card, logo, scene, small } from './scene.ts';

const BANNERS: Record<string, [emblem: string, title: string, text: string]> = {
  1: ['speech-balloon', 'One talk a day', 'Twenty-five minutes that change how you speak'],
  2: ['busts-in-silhouette', 'Talk in a group', 'Join a room and meet learners from everywhere'],
  3: ['wrapped-gift', 'Bring a friend', 'You both get free sessions'],
};
/** Learners by id whose faces are a woman's; teachers say it themselves. The last ones are in the demo room. */
const WOMEN = [
  ...[1001, 1002, 1005, 1006, 1007, 1101, 1103, 1104, 1106, 1107, 1110, 1111],
  ...[7102, 7105, 7107, 7108, 7110],
];

/** Of those who came later, the even ones are. */
const isLater = (id: number) => id >= 1200 && id < 7100;

const isWoman = (id: number) => (isLater(id) ? id % 2 === 0 : WOMEN.includes(id));

function slide(name: string): string | undefined {
  const [id = 0, page = 0] = name.split('-').map(Number);
  const topic = topicById(id);
  const shown = topic && slidesOf(topic)[page];
  if (!shown) return undefined;
  const { title, text = '', quotes: [quote = text] } = shown;
  return card(960, 720, topic.hashtagId, slideEmblem(id, shown), title, quote);
}

export const learnerFigure = (id: number): Figure =>
  figure(id, isWoman(id), isLater(id) ? Math.floor(id / 2) % 3 : id);

export function teacherFigure(id: number): Figure | undefined {
  const teacher = teacherById(id);
  const tone = { PH: 2, ZA: 4 }[teacher?.country ?? ''] ?? (id % 2) * 5;
  return teacher && figure(id + 3, teacher.gender === 1, tone);
}

const CERTIFICATES: [emblem: string, title: string][] = [
  ['trophy', 'Teaching English'],
  ['briefcase', 'English at work'],
  ['crayon', 'Young learners'],
  ['microphone', 'Clear speech'],
];

function certificate(name: string): string {
  const [id = 0, number = 0] = name.split('-').map(Number);
  const [emblem, title] = CERTIFICATES[number] ?? ['trophy', 'Teaching English'];
  return card(800, 560, id + number, emblem, title, `Awarded to ${teacherById(id)?.name ?? 'our teacher'}`);
}

const BANKS: Record<string, [emblem: string, colour: string, name: string]> = {
  lotus: ['lotus', '#9D2C63', 'Lotus'],
  river: ['water-wave', '#1F5FD0', 'River'],
};

const KINDS: Record<string, (name: string, id: number) => string | undefined> = {
  learners: (_name, id) => portrait(learnerFigure(id)),
  teachers: (_name, id) => {
    const drawn = teacherFigure(id);
    return drawn && portrait(drawn);
  },
  videos: (_name, id) => {
    const drawn = teacherFigure(id);
    return drawn && wide(drawn);
  },
  topics: (_name, id) => (topicById(id) ? scene(1024, 576, topicById(id)?.hashtagId ?? 0, topicEmblem(id)) : undefined),
  'topic-squares': (_name, id) =>
    topicById(id) ? scene(512, 512, topicById(id)?.hashtagId ?? 0, topicEmblem(id)) : undefined,
  hashtags: (_name, id) => (tagById(id) ? scene(640, 480, id, tagEmblem(id)) : undefined),
  slides: slide,
  certificates: certificate,
  banners: (name, id) => {
    const banner = BANNERS[name];
    return banner && card(1200, 480, id, ...banner);
  },
  benefits: () =>
    card(
      1200,
      900,
      0,
      'glowing-star',
      'More than lessons',
      'Group talk, homework, word practice and a teacher who remembers you',
    ),
  qr: (name) => qrCode(decodeURIComponent(name)),
  banks: (name) => {
    const bank = BANKS[name];
    return bank && logo(...bank);
  },
  courses: (name, id) => (EMBLEMS.courses?.[name] ? scene(640, 480, id, EMBLEMS.courses[name]) : undefined),
  levels: (_name, id) => levelPicture(id, false),
  'moving-levels': (_name, id) => levelPicture(id, true),
};

/**
 * The picture at an address under "/images", as SVG: "topics/21.svg". A size that the app writes behind the name, as in
 * "topics/21/512x0.svg", changes nothing, since these drawings are sharp at any size.
 */
export function draw(address: string): string | undefined {
  const [kind = '', name = ''] = address.replace(/\.(svg|png)$/, '').split('/');
  const own = KINDS[kind];
  if (own) return own(name, Number(name) || 0);
  const emblem = EMBLEMS[kind]?.[name];
  return emblem && small(emblem, kind === 'support' ? 0 : undefined);
}
