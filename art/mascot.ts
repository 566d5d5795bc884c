import { ink } from './palette.ts';
import { box, ellipse, groupSvg, mirrored, type Group, type Shape } from './shape.ts';

/**
 * Tavo: a small bird whose body is a speech bubble. Its tail feather is the bubble's point, the marks on its breast
 * are lines of text, and its crest is the level of a voice, since all it wants is to talk. Everything is drawn in a
 * square of 200 units.
 */
const body =
  'M100 38C147 38 172 60 172 104C172 150 149 171 100 171C92 171 85 171 78 169' +
  'C66 179 49 184 33 182C41 173 45 164 43 154C33 143 28 127 28 104C28 60 53 38 100 38Z';
const breast = ['M76 143L124 143', 'M86 156L114 156'];
const crest = ['M87 50L79 30', 'M100 50L102 13', 'M113 50L124 24'];
const wing = 'M42 98C25 104 13 123 15 147C33 148 50 137 56 118C58 108 52 97 42 98Z';
const shoulder: [number, number] = [38, 108];
const foot = 'M80 168C80 162 92 162 92 168L96 178C96 183 76 183 76 178Z';

const eyeAt = [74, 126] as const;

const eyes = {
  open: (x: number) => [
    { d: ellipse(x, 92, 9.5, 12.5), fill: ink.bark },
    { d: ellipse(x + 3, 87, 3.6, 4), fill: ink.white },
  ],
  wide: (x: number) => [
    { d: ellipse(x, 90, 15, 16), fill: ink.white },
    { d: ellipse(x, 91, 8, 9.5), fill: ink.bark },
    { d: ellipse(x + 2.5, 87, 3, 3.4), fill: ink.white },
  ],
  smiling: (x: number) => [{ d: `M${x - 11} 95C${x - 8} 82 ${x + 8} 82 ${x + 11} 95`, stroke: ink.bark, width: 6.5 }],
  closed: (x: number) => [{ d: `M${x - 11} 91C${x - 8} 101 ${x + 8} 101 ${x + 11} 91`, stroke: ink.bark, width: 6 }],
  squeezed: (x: number) => {
    const arrow = `M68 84L80 92L68 100`;
    return [{ d: x < 100 ? arrow : mirrored(arrow), stroke: ink.bark, width: 6 }];
  },
  up: (x: number) => [
    { d: ellipse(x, 91, 14, 15), fill: ink.white },
    { d: ellipse(x + 4, 85, 7.5, 8.5), fill: ink.bark },
    { d: ellipse(x + 6, 82, 2.6, 3), fill: ink.white },
  ],
} satisfies Record<string, (x: number) => Shape[]>;
const drawEyes: Record<keyof typeof eyes, (x: number) => Shape[]> = eyes;

const beakTop = { d: 'M85 110C89 100 111 100 115 110C110 116 105 119 100 119C95 119 90 116 85 110Z', fill: ink.yellow };
const beaks = {
  closed: [beakTop],
  smile: [
    { d: 'M87 111C89 127 95 132 100 132C105 132 111 127 113 111Z', fill: '#8C2B12' },
    { d: 'M92 125C95 121 105 121 108 125C106 130 103 132 100 132C97 132 94 130 92 125Z', fill: '#FF8A7A' },
    beakTop,
  ],
  talk: [
    { d: ellipse(100, 117, 11, 11), fill: '#8C2B12' },
    { d: ellipse(100, 124, 6.5, 4), fill: '#FF8A7A' },
    { ...beakTop, d: 'M84 108C88 97 112 97 116 108C110 112 90 112 84 108Z' },
  ],
  sad: [{ d: 'M86 120C88 108 94 105 100 105C106 105 112 108 114 120C109 115 91 115 86 120Z', fill: ink.yellow }],
  wail: [
    { d: 'M86 124C86 108 93 105 100 105C107 105 114 108 114 124C110 130 90 130 86 124Z', fill: '#8C2B12' },
    { d: 'M92 127C94 121 106 121 108 127C104 129 96 129 92 127Z', fill: '#FF8A7A' },
    { d: 'M85 112C88 102 112 102 115 112C108 108 92 108 85 112Z', fill: ink.yellow },
  ],
} satisfies Record<string, Shape[]>;

const brow = (left: string): Shape[] => [left, mirrored(left)].map((d) => ({ d, stroke: ink.brown, width: 5.5 }));
const worried = brow('M62 76C67 70 74 67 81 67');

const drop = (x: number, y: number, size: number): Shape => ({
  d:
    `M${x} ${y - size * 1.5}C${x + size * 0.6} ${y - size * 0.6} ${x + size} ${y - size * 0.2} ${x + size} ${y + size * 0.3}` +
    `C${x + size} ${y + size * 1.3} ${x - size} ${y + size * 1.3} ${x - size} ${y + size * 0.3}` +
    `C${x - size} ${y - size * 0.2} ${x - size * 0.6} ${y - size * 0.6} ${x} ${y - size * 1.5}Z`,
  fill: '#7CC4FF',
});

type Face = { eyes: keyof typeof eyes; beak: keyof typeof beaks; extra?: Shape[]; left?: number; right?: number };

/** The faces, with how far each wing is lifted (in degrees) unless the pose says otherwise. */
const moods = {
  calm: { eyes: 'open', beak: 'closed' },
  happy: { eyes: 'open', beak: 'smile' },
  cheering: { eyes: 'smiling', beak: 'smile', left: 105, right: 105 },
  waving: { eyes: 'open', beak: 'smile', right: 108 },
  talking: { eyes: 'open', beak: 'talk', right: 55 },
  thinking: { eyes: 'up', beak: 'closed', right: 35 },
  sleeping: { eyes: 'closed', beak: 'closed' },
  sad: { eyes: 'open', beak: 'sad', extra: worried },
  crying: {
    eyes: 'closed',
    beak: 'wail',
    extra: [...worried, drop(62, 114, 7), drop(138, 114, 7), drop(54, 136, 5), drop(147, 134, 5)],
  },
  sorry: { eyes: 'closed', beak: 'sad', extra: [...worried, drop(150, 66, 7)], left: -20, right: -20 },
  upset: { eyes: 'squeezed', beak: 'sad', extra: [drop(152, 68, 7)] },
  startled: { eyes: 'wide', beak: 'talk', left: 60, right: 60 },
} satisfies Record<string, Face>;

export type Mood = keyof typeof moods;
/** A `bust` is what stays clear at small sizes: no wings, no feet, no marks. */
export type Pose = { left?: number; right?: number; bust?: boolean };

/** The figure in a mood; a lifted wing turns about its shoulder. */
export function mascot(mood: Mood, pose: Pose = {}): Group[] {
  const face: Face = moods[mood];
  const left = pose.left ?? face.left ?? 0;
  const right = pose.right ?? face.right ?? 0;
  const feet = [foot, mirrored(foot)].map((d) => ({ d, fill: ink.yellow }));
  return [
    { name: 'crest', pivot: [100, 48], shapes: crest.map((d) => ({ d, stroke: ink.plum, width: 13 })) },
    ...(pose.bust ? [] : [{ name: 'feet', shapes: feet }]),
    {
      name: 'body',
      shapes: [
        { d: body, fill: ink.orange },
        ...(pose.bust ? [] : breast).map((d) => ({ d, stroke: ink.peach, width: 7 })),
      ],
    },
    ...(pose.bust
      ? []
      : ([
          { name: 'wingLeft', pivot: shoulder, turn: left, shapes: [{ d: wing, fill: ink.orangeDeep }] },
          {
            name: 'wingRight',
            pivot: [200 - shoulder[0], shoulder[1]],
            turn: -right,
            shapes: [{ d: mirrored(wing), fill: ink.orangeDeep }],
          },
        ] satisfies Group[])),
    { name: 'cheeks', shapes: [56, 144].map((x) => ({ d: ellipse(x, 112, 9, 6.5), fill: ink.orangeSoft })) },
    { name: 'eyes', pivot: [100, 92], shapes: eyeAt.flatMap((x) => drawEyes[face.eyes](x)) },
    { name: 'beak', pivot: [100, 108], shapes: beaks[face.beak] },
    { name: 'extra', shapes: face.extra ?? [] },
  ];
}

export const mascotSvg = (mood: Mood, pose?: Pose) => mascot(mood, pose).map(groupSvg).join('');

/** Worn by Tavo in a lesson, and by the team that helps. */
export const headset: Shape[] = [
  { d: 'M33 98C33 18 167 18 167 98', stroke: ink.night, width: 8 },
  { d: box(22, 82, 18, 36, 8), fill: ink.night },
  { d: box(160, 82, 18, 36, 8), fill: ink.night },
];

const feathers = {
  violet: {
    [ink.orange]: '#8C6FE6',
    [ink.orangeDeep]: '#6F50CF',
    [ink.orangeSoft]: '#B9A6F5',
    [ink.brown]: '#41308A',
    [ink.plum]: ink.yellowDeep,
  },
  teal: {
    [ink.orange]: '#2BA9A4',
    [ink.orangeDeep]: '#1B8984',
    [ink.orangeSoft]: '#83D2CD',
    [ink.brown]: '#0F5653',
    [ink.plum]: ink.red,
  },
};
export type Feathers = keyof typeof feathers;

/** Friends of Tavo have the same figure in other feathers. */
export const dye = (kind: Feathers) => (color: string) => (feathers[kind] as Record<string, string>)[color] ?? color;

export const friendSvg = (kind: Feathers, mood: Mood, pose?: Pose) =>
  mascot(mood, pose)
    .map((group) =>
      groupSvg({
        ...group,
        shapes: group.shapes.map((shape) => ({
          ...shape,
          fill: shape.fill && dye(kind)(shape.fill),
          stroke: shape.stroke && dye(kind)(shape.stroke),
        })),
      }),
    )
    .join('');
