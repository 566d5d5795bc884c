import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { Image } from '@/ui';

import { ImageGrayScale } from './grey/ImageGrayScale';

interface RoadmapLevelImageViewProps {
  level: Pick<LevelRoadmap, 'image'> & Partial<Pick<LevelRoadmap, 'animation'>>;
  /** 0 is the picture in its colours; any other amount is full grey. */
  grayscaleAmount: number;
  useStaticImage?: boolean;
  /** Size and margins. */
  style?: StyleProp<ViewStyle>;
}

/** What stands for a level. Grey, it never moves. */
export function RoadmapLevelImageView({ level, grayscaleAmount, useStaticImage, style }: RoadmapLevelImageViewProps) {
  const { image, animation = image } = level;
  return (
    <View style={[styles.box, style]} aria-hidden>
      {grayscaleAmount === 0 ? (
        <Image source={useStaticImage ? image : animation} contentFit="contain" style={styles.picture} />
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
