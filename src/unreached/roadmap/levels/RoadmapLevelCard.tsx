/*
 * Draws a level as a card: its picture between two clouds, then its name, objectives and a button.
 * The index sets the side of the decorations and the size of the picture, the item's status tells
 * whether the level is closed, and the child's own level earns a badge. Touching the card or its
 * button starts the same task.
 */
import { StyleSheet, View } from 'react-native';

import { UserLevel } from '@/core/model/enums';
import type { LevelRoadmap } from '@/core/model/roadmapRecords';
import { useChild } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { ComingSoon } from '@/roadmap/levels/ComingSoon';
import { Objectives } from '@/roadmap/levels/Objectives';
import { RoadmapLevelImageView } from '@/roadmap/levels/RoadmapLevelImageView';
import { I18Text, Icon, PillButton, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { cardPicture } from './cardPicture';

interface RoadmapLevelCardProps {
  item: LevelRoadmap;
  /** Its position among the levels. */
  index: number;
  /** Only an animated one has its colours. */
  state?: 'grayscale' | 'animated';
  /**
   * Blocks both the card and its button. A closed item does not block the card by itself, so the
   * caller has to pass this too, as LevelCards does for status 1.
   */
  disabled?: boolean;
  /**
   * Runs as a task, whose isBusy puts the button into its loading state.
   */
  onPress: () => Promise<void>;
}

/** One level with all that is known about it, as a stop on the way down from the first one. */
export function RoadmapLevelCard({ item, index, state, disabled, onPress }: RoadmapLevelCardProps) {
  const { t } = useTranslation();
  // The badge appears where this equals the item's level, except for UserLevel.TEST, which gets
  // none.
  const own = useChild()?.level;
  // A closed level is grey whatever state says, and shows ComingSoon in place of the button.
  const isClosed = item.status === 1;
  // Neighbouring cards mirror each other. The card at index 1 has its link at the start side, the
  // one at index 2 has it turned to the other half, and so the way zigzags down. The two clouds
  // swap heights in the same rhythm.
  const isOdd = index % 2 === 1;
  const { isBusy, run } = useTask(onPress);
  const press = () => void run();
  // In colour, index 1 gives a picture of 300 by 300 with 60 above it. In grey only the margin is
  // set here, and the size is left to the image view.
  const { grayscaleAmount, style } = cardPicture(index, isClosed ? 'grayscale' : state);
  return (
    <Touch role="group" aria-label={item.name} disabled={disabled} onPress={press} style={styles.card}>
      <View>
        <Icon icon="cloudSM" containerStyle={[styles.cloud, isOdd ? styles.low : styles.high]} />
        <Icon icon="cloudSM" containerStyle={[styles.cloud, styles.pale, isOdd ? styles.high : styles.low]} />
        {index > 0 && (
          <Icon icon="rDashVertical" style={styles.way} containerStyle={[styles.link, !isOdd && styles.turned]} />
        )}
        <RoadmapLevelImageView level={item} grayscaleAmount={grayscaleAmount} style={style} />
        <View style={styles.shadow} />
        {own !== UserLevel.TEST && own === item.level && (
          <Icon icon="yourLevel" accessibilityLabel={t('courses.yourlevel')} containerStyle={styles.own} />
        )}
      </View>
      <View style={styles.title}>
        <I18Text text={item.name} role="heading" size="lg" weight="bold" align="center" />
        {item.tooltip ? <Icon icon="rTip" accessibilityLabel={item.tooltip} /> : null}
      </View>
      <Objectives tx="roadmap.objectives" icon="check" objectives={item.objectives} />
      {isClosed ? (
        <ComingSoon />
      ) : (
        <PillButton tx="roadmap.viewRoadmap" disabled={disabled} isLoading={isBusy} onPress={press} />
      )}
    </Touch>
  );
}

/**
 * The two places of the link meet in the middle: one covers 8% to 8 + 42 = 50%, the turned one
 * starts at 50% and is flipped by scaleX.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: 480,
    gap: SPACE.blocks,
    paddingHorizontal: SPACE.page,
  },
  cloud: { position: 'absolute' },
  pale: { opacity: 0.4 },
  high: { top: 40, start: -60 },
  low: { bottom: 24, end: -60 },
  /** From below the button of the card above to the edge of this picture's ground. */
  link: { position: 'absolute', top: -20, bottom: '24%', start: '8%', width: '42%' },
  turned: { start: '50%', transform: [{ scaleX: -1 }] },
  way: { width: '100%', height: '100%' },
  shadow: { alignSelf: 'center', width: 100, height: 8, borderRadius: 50, backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  own: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
