/** A face for everybody in this world, made from the number that they have. */
const SKINS = ['#F6CBA6', '#E8B088', '#D2946A', '#B97A50', '#8D5A3A', '#F2D3B8'];
const HAIRS = ['#2B1D16', '#4A2F22', '#1F1B1E', '#6B3F24', '#8A5A34', '#3A3A44'];
const SHIRTS = ['#FF8A3D', '#2971F0', '#38A169', '#E4573D', '#7A5AF8', '#F2B233', '#1FA3A3'];
const BACKGROUNDS = ['#FFE8D2', '#DCEBFF', '#DDF5E6', '#FFE0DC', '#EAE4FF', '#FFF1CC', '#D8F3F3'];

const pick = <T>(list: readonly T[], number: number): T => list[number % list.length] as T;

/** What lies behind the head, and what falls over the forehead. */
const WOMEN: [back: string, front: string][] = [
  [
    'M52 96C48 44 152 44 148 96L152 158C130 168 70 168 48 158Z',
    'M60 92C62 60 92 54 112 60C104 78 82 86 60 92ZM112 60C130 64 140 78 140 94C126 86 116 74 112 60Z',
  ],
  [
    'M56 92C52 46 148 46 144 92L146 124C140 132 60 132 54 124Z',
    'M60 92C60 62 84 56 100 56C118 56 140 62 140 92C120 80 80 80 60 92Z',
  ],
  [
    'M60 92C56 50 144 50 140 92ZM100 22a18 18 0 1 0 .1 0Z',
    'M60 90C64 60 90 56 100 56C112 56 136 60 140 90C128 74 72 74 60 90Z',
  ],
];
const MEN: [back: string, front: string][] = [
  ['', 'M58 92C54 54 84 42 106 46C132 46 146 62 141 92C136 84 134 76 130 72C110 76 86 74 70 70C64 76 62 84 58 92Z'],
  ['', 'M59 88C56 56 80 44 100 44C122 44 144 56 141 88C134 66 66 66 59 88Z'],
  ['', 'M58 90C50 62 72 38 98 42C124 34 150 54 142 90C138 80 132 72 124 68C104 76 82 66 76 68C66 72 62 82 58 90Z'],
];

export interface Figure {
  ground: string;
  /** What stands before the ground, in a box of 200 by 200. */
  body: string;
}

export function figure(id: number, isWoman: boolean, skinTone = id): Figure {
  const skin = pick(SKINS, skinTone);
  const hair = pick(HAIRS, id * 5 + 1);
  const [back, front] = pick(isWoman ? WOMEN : MEN, id);
  const glasses = id % 5 === 0;
  const beard = !isWoman && id % 4 === 1;
  const body = `<path d="${back || 'M0 0'}" fill="${hair}"/>
<path d="M28 200C30 166 62 154 84 150L116 150C138 154 170 166 172 200Z" fill="${pick(SHIRTS, id * 3 + 2)}"/>
<path d="M82 126H118V150C118 166 82 166 82 150Z" fill="${skin}"/>
<path d="M82 134C92 146 108 146 118 134V140C108 152 92 152 82 140Z" fill="#000" opacity=".12"/>
<circle cx="59" cy="98" r="9" fill="${skin}"/><circle cx="141" cy="98" r="9" fill="${skin}"/>
<path d="M60 88C60 56 140 56 140 88C140 122 124 142 100 142C76 142 60 122 60 88Z" fill="${skin}"/>
${beard ? `<path d="M62 104C66 138 84 146 100 146C116 146 134 138 138 104C132 116 118 118 100 116C82 118 68 116 62 104Z" fill="${hair}"/>` : ''}
<path d="${front}" fill="${hair}"/>
<g class="eyes"><circle cx="83" cy="97" r="4.6" fill="#2B2230"/><circle cx="117" cy="97" r="4.6" fill="#2B2230"/></g>
<path d="M75 86Q83 82 90 86M110 86Q117 82 125 86" stroke="${hair}" stroke-width="3.4" stroke-linecap="round" fill="none"/>
<circle cx="74" cy="110" r="7" fill="#F07C6C" opacity=".28"/><circle cx="126" cy="110" r="7" fill="#F07C6C" opacity=".28"/>
<g class="mouth"><path d="M86 117Q100 132 114 117Z" fill="#fff"/><path d="M86 117Q100 132 114 117" stroke="#A34234" stroke-width="3" stroke-linecap="round" fill="none"/></g>
${glasses ? '<g fill="none" stroke="#313955" stroke-width="3"><circle cx="83" cy="97" r="13"/><circle cx="117" cy="97" r="13"/><path d="M96 95h8"/></g>' : ''}`;
  return { ground: pick(BACKGROUNDS, id * 3), body };
}

export const portrait = ({ ground, body }: Figure): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 200 200"><rect width="200" height="200" fill="${ground}"/>${body}</svg>`;

/** The same person on a wide ground, as in the first moment of a video. */
export const wide = ({ ground, body }: Figure): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="1280" height="720" viewBox="0 0 320 180" preserveAspectRatio="xMidYMid slice"><rect width="320" height="180" fill="${ground}"/><circle cx="250" cy="40" r="62" fill="#fff" opacity=".4"/><circle cx="52" cy="150" r="44" fill="#fff" opacity=".4"/><g transform="translate(70 0) scale(.9)">${body}</g></svg>`;

