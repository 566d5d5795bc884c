import { StyleSheet } from 'react-native';

import { I18Text, Icon, Touch } from '@/ui';

interface NoteRowProps {
  content: string;
  isTicked: boolean;
  onPress: () => void;
}

export const NoteRow = ({ content, isTicked, onPress }: NoteRowProps) => (
  <Touch role="checkbox" aria-checked={isTicked} onPress={onPress} style={styles.row}>
    <Icon icon={isTicked ? 'checkboxCircleFull' : 'checkboxCircle'} size={24} />
    <I18Text text={content} weight="medium" numberOfLines={2} style={styles.content} />
  </Touch>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  content: { flex: 1 },
});
