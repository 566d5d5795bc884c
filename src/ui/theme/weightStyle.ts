import type { TextStyle } from 'react-native';

import { device } from '@/platform/device';

import { typography } from './typography';

export type TextWeight = keyof typeof typography.primary;

/** A browser shows letters that the face lacks, Thai ones for instance, in a font of its own: this tells it how bold. */
const ownWeights = { normal: '500', medium: '700', bold: '800', black: '600' } as const;

/** The app's face in one of its weights. */
export const weightStyle = (weight: TextWeight): Pick<TextStyle, 'fontFamily' | 'fontWeight'> => ({
  fontFamily: typography.primary[weight],
  ...(device.platform === 'web' && { fontWeight: ownWeights[weight] }),
});
