import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { useChild } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { RoadmapLevelImageView } from '@/roadmap/levels/RoadmapLevelImageView';
import { I18Text, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { LevelRateStar } from './LevelRateStar';
import { isReached, levelState, pictureSize } from './levelState';

interface LevelRoadmapItemViewProps {
  lv: LevelRoadmap;
  /** Its place on the road: it decides the side of a list on which the level stands, and how large it can be. */
  index?: number;
  /** Before the picture, in a list. */
  alignSpace?: number;
  /** A station of the drawn road, not a row of a list. */
  vertical?: boolean;
  onPress: (level: LevelRoadmap) => Promise<void>;
}

/** One level: its picture, name and stars. The learner's own is large and moves; those ahead are grey. */
export const LevelRoadmapItemView = memo(function LevelRoadmapItemView({
  lv,
  index = 0,
  alignSpace,
  vertical = false,
  onPress,
}: LevelRoadmapItemViewProps) {
  const { t } = useTranslation();
  const own = useChild()?.level ?? 0;
  const state = levelState(lv.level, own);
  const isCurrent = state === 'current';
  const isTurned = index % 2 === 1;
  const size = pictureSize(state, index);
  const { isBusy, run } = useTask(onPress);
  const press = { role: 'button', 'aria-busy': isBusy, onPress: () => void run(lv) } as const;
  const picture = (
    <RoadmapLevelImageView
      level={lv}
      grayscaleAmount={isReached(state) ? 0 : 1}
      useStaticImage={!isCurrent}
      label={isCurrent && own > 0 ? t('courses.yourlevel') : undefined}
      style={[styles.picture, { width: size }, !vertical && isCurrent && styles.flexible]}
    />
  );
  const name = (
    <View style={[styles.label, vertical && isCurrent && styles.raised]}>
      <I18Text text={lv.short_name} size={vertical ? 'sm' : 'xs'} weight="medium" align="center" />
    </View>
  );
  const stars = <LevelRateStar star={lv.star} />;
  if (vertical) {
    return (
      <Touch {...press} style={[styles.station, isBusy && styles.busy]}>
        {name}
        <View style={[styles.wideBox, { height: (BOX_HEIGHT + size) / 2 }]}>{picture}</View>
        {stars}
      </Touch>
    );
  }
  return (
    <Touch {...press} style={[styles.row, isTurned && styles.turned, isBusy && styles.busy]}>
      {isCurrent ? (
        picture
      ) : (
        <>
          <View style={{ width: alignSpace }} />
          <View style={styles.box}>{picture}</View>
        </>
      )}
      <View style={[styles.texts, isTurned && styles.atEnd]}>
        {name}
        {stars}
      </View>
    </Touch>
  );
});

/** A larger picture reaches above its box, and moves the stars down. */
const BOX_HEIGHT = 140;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 8,
    borderRadius: 24,
  },
  turned: { flexDirection: 'row-reverse' },
  station: { alignItems: 'center', gap: SPACE.blocks, borderRadius: 24 },
  /** As under the finger, until its course opens. */
  busy: { opacity: 0.6 },
  box: { width: 120, height: 120, alignItems: 'center', justifyContent: 'center' },
  wideBox: { minWidth: 200, alignItems: 'center', justifyContent: 'flex-end' },
  picture: { height: 'auto', aspectRatio: 1, marginTop: 0 },
  /** On a narrow phone it leaves room for the name. */
  flexible: { flexShrink: 1 },
  /** At least as wide as the stars. */
  texts: { flexShrink: 1, minWidth: 88, alignItems: 'flex-start', gap: SPACE.blocks },
  atEnd: { alignItems: 'flex-end' },
  label: {
    zIndex: 1,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: COLOR.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
  /** Clear of a picture that is larger than its box. */
  raised: { marginTop: -24, marginBottom: 24 },
});
