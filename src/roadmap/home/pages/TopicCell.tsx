import { StyleSheet, View } from 'react-native';

import { pictureOf } from '@/daily';
import { useTranslation } from '@/i18n';
import { I18Text, Icon, ImageSharedElement, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

interface TopicCellProps {
  topic: { title: string; thumb: string; image: string };
  /** It is above the learner's level. */
  isLocked?: boolean;
  onPress: () => void;
}

/** A topic to step into. */
export function TopicCell({ topic, isLocked = false, onPress }: TopicCellProps) {
  const { t } = useTranslation();
  return (
    <Touch role="button" onPress={onPress} style={styles.cell}>
      <ImageSharedElement source={{ uri: pictureOf(topic, 512) }} style={styles.picture} />
      <View style={styles.row}>
        <I18Text text={topic.title} weight="medium" numberOfLines={2} style={styles.title} />
        {isLocked && <Icon icon="lock" size={20} accessibilityLabel={t('common.topic_not_for_level')} />}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  cell: { borderWidth: 1, borderColor: COLOR.gray[200], borderRadius: 16, backgroundColor: COLOR.white },
  /** On a phone held sideways there is still room for the title. */
  picture: { aspectRatio: 343 / 150, maxHeight: 180, borderTopStartRadius: 15, borderTopEndRadius: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  title: { flex: 1 },
});
