import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { Image } from '@/ui';
import { prefersStillness } from '@/ui/motion/prefersStillness';

import { ImageGrayScale } from './grey/ImageGrayScale';

interface RoadmapLevelImageViewProps {
  level: Pick<LevelRoadmap, 'image'> & Partial<Pick<LevelRoadmap, 'animation'>>;
  /** 0 is the picture in its colours; any other amount is full grey. */
  grayscaleAmount: number;
  useStaticImage?: boolean;
  /** What the picture says beside the level's name. */
  label?: string;
  /** Size and margins. */
  style?: StyleProp<ViewStyle>;
}

/** What stands for a level. Grey, it never moves. */
export function RoadmapLevelImageView({
  level,
  grayscaleAmount,
  useStaticImage,
  label,
  style,
}: RoadmapLevelImageViewProps) {
  const { image, animation = image } = level;
  return (
    <View role="img" aria-label={label} aria-hidden={!label} style={[styles.box, style]}>
      {grayscaleAmount === 0 ? (
        <Image source={useStaticImage || prefersStillness() ? image : animation} contentFit="contain" style={styles.picture} />
      ) : (
        <ImageGrayScale url={image} style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 200, height: 200, marginTop: 80, pointerEvents: 'none' },
  picture: { flex: 1 },
});
