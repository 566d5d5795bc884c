/*
 * Turns one topic into a pressable cell: the picture is handed to the frame as a prop, the title
 * and an optional lock as its children.
 */
import { StyleSheet } from 'react-native';

import { pictureOf } from '@/daily';
import { useTranslation } from '@/i18n';
import { I18Text, Icon, ImageSharedElement, Touch } from '@/ui';

import { CellFrame } from './CellFrame';

interface TopicCellProps {
  topic: { title: string; thumb: string; image: string };
  /** It is above the learner's level. */
  isLocked?: boolean;
  /**
   * Called for a locked topic too: the lock is only a sign, and the caller decides what a press on
   * it leads to.
   */
  onPress: () => void;
}

/** A topic to step into. */
export function TopicCell({ topic, isLocked = false, onPress }: TopicCellProps) {
  const { t } = useTranslation();
  const picture = <ImageSharedElement source={{ uri: pictureOf(topic, 512) }} style={StyleSheet.absoluteFill} />;
  return (
    <Touch role="button" onPress={onPress} style={styles.cell}>
      <CellFrame picture={picture}>
        <I18Text text={topic.title} weight="medium" numberOfLines={2} style={styles.title} />
        {isLocked && <Icon icon="lock" size={20} accessibilityLabel={t('common.topic_not_for_level')} />}
      </CellFrame>
    </Touch>
  );
}

const styles = StyleSheet.create({
  cell: { borderRadius: 16 },
  title: { flex: 1 },
});
