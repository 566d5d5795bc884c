import type { ImageSourcePropType } from 'react-native';

import { flags } from './flagFiles';

export const flagOf = (country: string): ImageSourcePropType | undefined => flags[country.toLowerCase()];
