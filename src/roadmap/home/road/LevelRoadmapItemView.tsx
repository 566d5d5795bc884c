import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { useChild } from '@/core/store/accessors';
import { I18Text, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { RoadmapLevelImageView } from '../../levels/RoadmapLevelImageView';
import { LevelRateStar } from './LevelRateStar';
import { levelState, pictureSize } from './levelState';

interface LevelRoadmapItemViewProps {
  lv: LevelRoadmap;
  /** Its place on the road decides the side of a list on which it stands, and how large it can be. */
  index?: number;
  /** Before the picture, in a list. */
  alignSpace?: number;
  /** A station of the drawn road, not a row of a list. */
  vertical?: boolean;
  onPress: (level: LevelRoadmap) => void;
}

/** One level: its picture, name and stars. */
export const LevelRoadmapItemView = memo(
  ({ lv, index = 0, alignSpace, vertical = false, onPress }: LevelRoadmapItemViewProps) => {
    const state = levelState(lv.level, useChild()?.level);
    const size = pictureSize(state, index);
    const isCurrent = state === 'current';
    const isGrey = state === 'ahead' || state === 'unknown';
    const drawPicture = (style: ViewStyle) => (
      <RoadmapLevelImageView
        level={lv}
        grayscaleAmount={isGrey ? 1 : 0}
        useStaticImage={!isCurrent}
        style={[styles.picture, style]}
      />
    );
    const name = (
      <View style={styles.label}>
        <I18Text text={lv.short_name} size="xs" weight="medium" align="center" />
      </View>
    );
    const stars = <LevelRateStar star={lv.star} />;
    const press = () => onPress(lv);
    if (vertical) {
      return (
        <Touch role="button" aria-label={lv.short_name} onPress={press} style={styles.station}>
          {name}
          <View style={[styles.wideBox, { height: (140 + size) / 2 }]}>{drawPicture({ width: size, height: size })}</View>
          {stars}
        </Touch>
      );
    }
    const isTurned = index % 2 === 1;
    return (
      <Touch role="button" aria-label={lv.short_name} onPress={press} style={[styles.row, isTurned && styles.turned]}>
        {isCurrent ? (
          drawPicture({ ...styles.large, width: size })
        ) : (
          <>
            <View style={{ width: alignSpace }} />
            <View style={styles.box}>{drawPicture({ width: size, height: size })}</View>
          </>
        )}
        <View style={[styles.texts, isTurned && styles.atEnd]}>
          {name}
          {stars}
        </View>
      </Touch>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 8,
  },
  turned: { flexDirection: 'row-reverse' },
  station: { alignItems: 'center', gap: 16 },
  box: { width: 120, height: 120, alignItems: 'center', justifyContent: 'center' },
  wideBox: { width: 200, alignItems: 'center', justifyContent: 'flex-end' },
  picture: { marginTop: 0, flexShrink: 0 },
  large: { height: 'auto', aspectRatio: 1, flexShrink: 1 },
  texts: { alignItems: 'flex-start', gap: 16 },
  atEnd: { alignItems: 'flex-end' },
  label: {
    zIndex: 1,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: COLOR.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
});
