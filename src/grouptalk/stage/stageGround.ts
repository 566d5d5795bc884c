import type { ViewStyle } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';
import { COLOR } from '@/ui/theme';

const light = (place: string, color: string) => `radial-gradient(120% 55% at ${place}, ${color}80, ${color}00)`;

/** Bright at its edge, and gone further in. */
const arch = (place: string) =>
  `radial-gradient(${place}, rgba(255, 255, 255, 0) 45%, rgba(255, 255, 255, 0.12) 99.8%, rgba(255, 255, 255, 0) 100%)`;

/** Over everybody who speaks; on phones, where they are small, another one at their feet. */
const ARCHES = isTablet ? ['100% 78% at 50% 90%'] : ['130% 60% at 50% 131%', '130% 62% at 50% 90%'];

/** Behind everybody in a group room: a stage, with two soft lights in the dark. */
export const stageGround: ViewStyle = {
  backgroundImage: [...ARCHES.map(arch), light('90% 15%', COLOR.purple[600]), light('10% 75%', COLOR.blue)].join(', '),
};
