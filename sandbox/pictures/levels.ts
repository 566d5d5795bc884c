import { emblem, place } from '../../art/drawing.ts';
import { mascot } from '../../art/mascot.ts';
import type { Mood, Pose } from '../../art/mascot.ts';
import { cloud, island } from '../../art/scenery.ts';
import { groupSvg } from '../../art/shape.ts';
import { UserLevel } from '../../src/core/model/enums.ts';
import { balloon, basket, hull, lake, rocket, sails } from './vehicles.ts';

const CLASSES: Record<string, string> = { eyes: 'eyes', wingRight: 'wing' };

/** The mascot with its feet at x, y. */
function tavo(mood: Mood, x: number, y: number, size: number, pose?: Pose): string {
  const parts = mascot(mood, pose).map((group) => `<g class="${CLASSES[group.name] ?? ''}">${groupSvg(group)}</g>`);
  return `<svg x="${x - size / 2}" y="${y - size * 0.9}" width="${size}" height="${size}" viewBox="0 0 200 200" overflow="visible">${parts.join('')}</svg>`;
}

const thing = (name: string, x: number, y: number, size: number) => place(emblem(name), x, y, size);

interface Station {
  ground?: string;
  moves: 'hops' | 'rolls' | 'sails' | 'flies';
  layers: string[];
}

/** Level by level Tavo travels faster and further. */
const STATIONS: Record<number, Station> = {
  [UserLevel.BEGINNER]: { moves: 'hops', layers: [tavo('waving', 132, 232, 150), thing('backpack', 192, 170, 64)] },
  [UserLevel.ELEMENTARY]: {
    moves: 'rolls',
    layers: [tavo('happy', 160, 222, 140), thing('kick-scooter', 64, 112, 128)],
  },
  [UserLevel.PREINTERMEDIATE]: {
    moves: 'rolls',
    layers: [tavo('happy', 164, 186, 132), thing('motor-scooter', 68, 90, 160)],
  },
  [UserLevel.INTERMEDIATE]: { ground: lake, moves: 'sails', layers: [sails, tavo('happy', 126, 202, 100), hull] },
  [UserLevel.UPPERINTERMEDIATE]: { moves: 'flies', layers: [balloon, tavo('cheering', 150, 216, 88), basket] },
  [UserLevel.ADVANCED]: { moves: 'flies', layers: [rocket, tavo('happy', 150, 142, 72, { bust: true })] },
  [UserLevel.MASTERY]: {
    moves: 'flies',
    layers: [tavo('cheering', 150, 116, 118), thing('ringed-planet', 50, 62, 200)],
  },
};

const MOVES = `<style>
.hops,.rolls,.sails,.flies,.wing,.eyes{transform-box:fill-box;transform-origin:50% 100%}
.hops{animation:hop 1.8s infinite}.rolls{animation:roll .5s infinite}
.sails{animation:sail 3.2s ease-in-out infinite}.flies{animation:fly 2.6s ease-in-out infinite}
.wing{transform-origin:0 100%;animation:wave .7s ease-in-out infinite alternate}
.eyes{transform-origin:center;animation:blink 3.1s infinite}
.clouds{animation:drift 5s ease-in-out infinite alternate}
@keyframes hop{0%,40%,100%{transform:none}8%{transform:scale(1.05,.94)}22%{transform:translateY(-16px)}34%{transform:scale(1.04,.95)}}
@keyframes roll{50%{transform:translateY(-3px)}}
@keyframes sail{0%,100%{transform:rotate(-4deg)}50%{transform:translateY(-6px) rotate(4deg)}}
@keyframes fly{0%,100%{transform:translateY(6px) rotate(-2deg)}50%{transform:translateY(-8px) rotate(2deg)}}
@keyframes wave{to{transform:rotate(-16deg)}}
@keyframes blink{0%,94%,100%{transform:none}97%{transform:scaleY(.1)}}
@keyframes drift{from{transform:translateX(-12px)}to{transform:translateX(12px)}}
@media (prefers-reduced-motion:reduce){g{animation:none!important}}
</style>`;

const SKY = place(cloud(90, 48, 'small'), 16, 70, 70, 38) + place(cloud(120, 58, 'big'), 208, 30, 80, 40);

/** A level's station on the road. The moving picture is the still one with styles that move it. */
export function levelPicture(level: number, isMoving: boolean): string | undefined {
  const station = STATIONS[level];
  if (!station) return undefined;
  const { ground = '', moves, layers } = station;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300" viewBox="-8 -24 316 316">${isMoving ? MOVES : ''}
<g class="clouds">${SKY}</g>${place(island(160, 50, false), 10, 196, 280, 88)}${ground}
<g class="${moves}">${layers.join('')}</g>
</svg>`;
}
