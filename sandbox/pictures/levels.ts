import { UserLevel } from '../../src/core/model/enums.ts';
import { emblem, place } from '../../art/drawing.ts';
import { mascot } from '../../art/mascot.ts';
import type { Mood } from '../../art/mascot.ts';
import { cloud, island } from '../../art/scenery.ts';
import { groupSvg } from '../../art/shape.ts';

interface Station {
  mood: Mood;
  /** What Tavo travels with, drawn before it. */
  ride: string;
  /** Place and size of the ride. */
  at: [x: number, y: number, size: number];
  /** How high Tavo sits. */
  sits: number;
  moves: 'hop' | 'roll' | 'sail' | 'fly';
}

/** Level by level Tavo travels faster and further. */
const STATIONS: Record<number, Station> = {
  [UserLevel.BEGINNER]: { mood: 'waving', ride: 'backpack', at: [196, 166, 62], sits: 222, moves: 'hop' },
  [UserLevel.ELEMENTARY]: { mood: 'happy', ride: 'kick-scooter', at: [142, 116, 118], sits: 216, moves: 'roll' },
  [UserLevel.PREINTERMEDIATE]: { mood: 'happy', ride: 'motor-scooter', at: [76, 104, 148], sits: 182, moves: 'roll' },
  [UserLevel.INTERMEDIATE]: { mood: 'happy', ride: 'sailboat', at: [70, 70, 160], sits: 196, moves: 'sail' },
  [UserLevel.UPPERINTERMEDIATE]: { mood: 'cheering', ride: 'helicopter', at: [60, 60, 180], sits: 160, moves: 'fly' },
  [UserLevel.ADVANCED]: { mood: 'cheering', ride: 'rocket', at: [70, 40, 160], sits: 160, moves: 'fly' },
  [UserLevel.MASTERY]: { mood: 'cheering', ride: 'ringed-planet', at: [50, 90, 200], sits: 140, moves: 'fly' },
};

const MOVES = `<style>
g{transform-box:fill-box;transform-origin:50% 100%}
.hop{animation:hop 1.8s infinite}.roll{animation:roll .5s infinite}.sail{animation:sail 3.2s ease-in-out infinite}
.fly{animation:fly 2.6s ease-in-out infinite}.wave{animation:wave .7s ease-in-out infinite alternate}
.eyes{transform-origin:center;animation:blink 3.1s infinite}.drift{animation:drift 5s ease-in-out infinite alternate}
@keyframes hop{0%,40%,100%{transform:none}8%{transform:scale(1.05,.94)}22%{transform:translateY(-16px)}34%{transform:scale(1.04,.95)}}
@keyframes roll{50%{transform:translateY(-3px)}}
@keyframes sail{0%,100%{transform:rotate(-4deg)}50%{transform:translateY(-6px) rotate(4deg)}}
@keyframes fly{0%,100%{transform:translateY(6px) rotate(-2deg)}50%{transform:translateY(-10px) rotate(2deg)}}
@keyframes wave{to{transform:rotate(-14deg)}}
@keyframes blink{0%,94%,100%{transform:none}97%{transform:scaleY(.1)}}
@keyframes drift{from{transform:translateX(-12px)}to{transform:translateX(12px)}}
@media (prefers-reduced-motion:reduce){g{animation:none!important}}
</style>`;

const tavo = (mood: Mood) =>
  mascot(mood)
    .map((group) => `<g class="${{ eyes: 'eyes', wingRight: 'wave' }[group.name] ?? ''}">${groupSvg(group)}</g>`)
    .join('');

/** A level's station on the road; nothing but the styles makes it move. */
export function levelPicture(level: number, isMoving: boolean): string | undefined {
  const station = STATIONS[level];
  if (!station) return undefined;
  const { mood, ride, at, sits, moves } = station;
  const size = 130;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300" viewBox="0 0 300 300">${isMoving ? MOVES : ''}
<g class="drift">${place(cloud(90, 48, 'small'), 18, 60, 70, 38)}${place(cloud(120, 58, 'big'), 206, 24, 80, 40)}</g>
${place(island(160, 50, false), 10, 196, 280, 88)}
<g class="${moves}"><svg x="${150 - size / 2}" y="${sits - size * 0.9}" width="${size}" height="${size}" viewBox="0 0 200 200" overflow="visible">${tavo(mood)}</svg>
${place(emblem(ride), ...at)}</g>
</svg>`;
}
