import { StyleSheet } from 'react-native';

import { I18Text, Icon, Touch } from '@/ui';

import { menuRow } from '../rows/menuRow';

interface NoteRowProps {
  content: string;
  isTicked: boolean;
  onPress: () => void;
}

export const NoteRow = ({ content, isTicked, onPress }: NoteRowProps) => (
  <Touch role="checkbox" aria-checked={isTicked} onPress={onPress} style={menuRow}>
    <Icon icon={isTicked ? 'checkboxCircleFull' : 'checkboxCircle'} size={24} />
    <I18Text text={content} weight="medium" numberOfLines={2} style={styles.content} />
  </Touch>
);

const styles = StyleSheet.create({
  content: { flex: 1 },
});
