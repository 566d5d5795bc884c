import { tagById } from '../library/library.ts';
import { teacherById } from '../library/teachers.ts';
import { banner } from './banners.ts';
import { benefits, certificate, logo, slide } from './cards.ts';
import { EMBLEMS, hobbyEmblem, tagEmblem } from './emblems.ts';
import { levelPicture } from './levels.ts';
import { figure } from './people/figure.ts';
import { lookOf } from './people/looks.ts';
import { portrait, teacherPortrait, wide } from './portrait.ts';
import { qrCode } from './qrCode.ts';
import { groundOf, scene, small } from './scene.ts';
import { team } from './team.ts';
import { tagPicture, topicPicture } from './topics.ts';

/** The first moment of a teacher's introduction. */
export function videoStill(id: number): string | undefined {
  const teacher = teacherById(id);
  return teacher && wide(figure(lookOf(id)), hobbyEmblem(teacher.hobbies));
}

const BANKS: Record<string, [emblem: string, colour: string, name: string]> = {
  lotus: ['lotus', '#9D2C63', 'Lotus'],
  river: ['water-wave', '#1F5FD0', 'River'],
};

const KINDS: Record<string, (name: string, id: number) => string | undefined> = {
  learners: (_name, id) => portrait(figure(lookOf(id))),
  teachers: (_name, id) => (teacherById(id) ? teacherPortrait(figure(lookOf(id))) : undefined),
  videos: (_name, id) => videoStill(id),
  topics: (_name, id) => topicPicture(id, 1024, 576),
  'topic-squares': (_name, id) => topicPicture(id, 512, 512),
  hashtags: (_name, id) => tagPicture(id),
  'hashtag-icons': (_name, id) => tagById(id) && small(tagEmblem(id)),
  'hashtag-headers': (_name, id) => tagPicture(id, true),
  slides: slide,
  certificates: certificate,
  support: () => team,
  banners: banner,
  benefits,
  qr: (name) => qrCode(decodeURIComponent(name)),
  banks: (name) => {
    const bank = BANKS[name];
    return bank && logo(...bank);
  },
  courses: (name, id) => {
    const emblem = EMBLEMS.courses?.[name];
    return emblem && scene(640, 480, { emblem, ground: groundOf(id), land: id });
  },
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
  return emblem && small(emblem);
}
