import type { ViewStyle } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';

/** For whatever stands below the booked lessons: as wide as they are. */
export const column: ViewStyle = isTablet ? { width: '90%', alignSelf: 'center' } : {};
