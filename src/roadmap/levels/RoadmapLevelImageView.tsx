import type { StyleProp, ViewStyle } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { Image } from '@/ui';

interface RoadmapLevelImageViewProps {
  level: Pick<LevelRoadmap, 'image'> & Partial<Pick<LevelRoadmap, 'animation'>>;
  /** 0 is the picture in its colours; any other amount is full grey. */
  grayscaleAmount: number;
  useStaticImage?: boolean;
  /** Size and margins. */
  style?: StyleProp<ViewStyle>;
}

/** Under construction. */
export const RoadmapLevelImageView = ({ level }: RoadmapLevelImageViewProps) => (
  <Image source={{ uri: level.image }} style={{ width: 200, height: 200 }} />
);
