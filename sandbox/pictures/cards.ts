import { emblem, place } from '../../art/drawing.ts';
import { ink } from '../../art/palette.ts';
import { box, ellipse } from '../../art/shape.ts';
import { centred, type Lettering, paragraph } from '../../art/wordmark.ts';
import { topicById } from '../library/library.ts';
import { slidesOf } from '../library/slides.ts';
import { teacherById } from '../library/teachers.ts';
import { slideEmblem } from './emblems.ts';
import { groundOf, svg } from './scene.ts';
import { topicGround } from './topics.ts';

const path = (d: string, fill: string, opacity = 1) => `<path d="${d}" fill="${fill}" opacity="${opacity}"/>`;
const written = (size: number, color: string = ink.gray900): Lettering => ({ size, color, face: 'Manrope' });

/** A company's name beside its emblem. */
export const logo = (name: string, color: string, company: string): string =>
  svg(220, 100, place(emblem(name), 14, 18, 64) + paragraph(company, 92, 63, 120, written(38, color)).body);

/** One page of the slides, as if somebody had taken a picture of it: "21-2" is the third one of a topic. */
export function slide(name: string): string | undefined {
  const [id = 0, page = 0] = name.split('-').map(Number);
  const topic = topicById(id);
  const shown = topic && slidesOf(topic)[page];
  if (!shown) return undefined;
  const {
    label,
    title,
    text = '',
    quotes: [quote = text],
  } = shown;
  const [light, deep] = topicGround(topic);
  const tag = paragraph(label, 92, 104, 800, written(34));
  const heading = paragraph(title, 64, 226, 832, written(title.length > 30 ? 72 : 92), 1.15);
  const said = paragraph(quote, 104, heading.end + 140, 480, written(46), 1.3);
  return svg(
    960,
    720,
    path('M0 0H960V720H0Z', light) +
      path('M0 640C300 560 680 700 960 610L960 720L0 720Z', deep, 0.25) +
      path(box(64, 60, tag.width + 56, 64, 32), ink.white, 0.7) +
      tag.body +
      heading.body +
      path(box(64, heading.end + 68, 560, said.end - heading.end - 26, 40), ink.white) +
      said.body +
      path(ellipse(790, 560, 140), ink.white, 0.55) +
      place(emblem(slideEmblem(id, shown)), 700, 470, 180),
  );
}

const CERTIFICATES: [emblem: string, title: string][] = [
  ['trophy', 'Teaching English'],
  ['briefcase', 'English at work'],
  ['crayon', 'Young learners'],
  ['microphone', 'Clear speech'],
];

/** "501-1" is the second one of a teacher. Small pictures of it show its middle: there is the seal. */
export function certificate(name: string): string {
  const [id = 0, number = 0] = name.split('-').map(Number);
  const [seal, title] = CERTIFICATES[number] ?? ['trophy', 'Teaching English'];
  const [light, deep] = groundOf(id + number);
  const frame = (edge: number, width: number) =>
    `<path d="${box(edge, edge, 800 - 2 * edge, 560 - 2 * edge, 18)}" fill="none" stroke="${deep}" stroke-width="${width}"/>`;
  const teeth = Array.from({ length: 16 }, (_, at) => {
    const angle = (at * Math.PI) / 8;
    return ellipse(400 + 104 * Math.cos(angle), 186 + 104 * Math.sin(angle), 22);
  });
  return svg(
    800,
    560,
    path('M0 0H800V560H0Z', light) +
      path(box(24, 24, 752, 512, 24), '#FFFDF8') +
      frame(40, 4) +
      path('M336 236L312 346L356 322L392 352L400 256L408 352L444 322L488 346L464 236Z', deep) +
      teeth.map((d) => path(d, ink.yellow)).join('') +
      path(ellipse(400, 186, 108), ink.yellow) +
      path(ellipse(400, 186, 90), '#FFFDF8') +
      place(emblem(seal), 336, 122, 128) +
      centred(title, 400, 402, written(56), 660) +
      centred(teacherById(id)?.name ?? 'Our teacher', 400, 468, { size: 44, color: ink.brown }, 660),
  );
}

const BENEFITS: [emblem: string, text: string][] = [
  ['waving-hand', 'Group talk'],
  ['memo', 'Homework'],
  ['open-book', 'Word practice'],
  ['red-heart', 'A teacher who remembers you'],
];

export const benefits = (): string =>
  svg(
    1200,
    900,
    path('M0 0H1200V900H0Z', ink.peach) +
      centred('More than lessons', 600, 110, written(92), 1080) +
      BENEFITS.map(([name, text], at) => {
        const [x, y] = [56 + (at % 2) * 556, 206 + Math.floor(at / 2) * 336];
        return (
          path(box(x, y, 532, 312, 48), ink.white) +
          place(emblem(name), x + 40, y + 36, 128) +
          paragraph(text, x + 44, y + 222, 450, written(50), 1.2).body
        );
      }).join(''),
  );
