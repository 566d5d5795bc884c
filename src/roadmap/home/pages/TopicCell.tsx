import { StyleSheet } from 'react-native';

import { pictureOf } from '@/daily';
import { I18Text, ImageSharedElement, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

interface TopicCellProps {
  topic: { title: string; thumb: string; image: string };
  onPress: () => void;
}

/** A topic to step into. */
export const TopicCell = ({ topic, onPress }: TopicCellProps) => (
  <Touch role="button" onPress={onPress} style={styles.cell}>
    <ImageSharedElement source={{ uri: pictureOf(topic, 512) }} style={styles.picture} />
    <I18Text text={topic.title} weight="medium" numberOfLines={2} style={styles.title} />
  </Touch>
);

const styles = StyleSheet.create({
  cell: { borderWidth: 1, borderColor: COLOR.gray[200], borderRadius: 16, backgroundColor: COLOR.white },
  picture: { aspectRatio: 343 / 150, borderTopStartRadius: 15, borderTopEndRadius: 15 },
  title: { margin: 12 },
});
