/*
 * Shows one reason as a checkbox row, with a text field below it when the reason is ticked and
 * asks for words. It keeps nothing itself: ticks and words go to the owner and come back as props.
 * Unticking therefore hides the field without losing its text.
 */
import { StyleSheet, View } from 'react-native';

import type { ReportReason } from '@/core/model/socialRecords';
import { I18Text, Icon, TextField, Touch } from '@/ui';

interface ReportItemViewProps {
  item: ReportReason;
  isSelected: boolean;
  /**
   * Called for ticking and for unticking alike; the owner decides which it is.
   */
  onPress: () => void;
  /** The words for the reasons that ask for some: they share them. */
  detail: string;
  /**
   * Gets the whole text, which then shows under every ticked reason that asks for words.
   */
  onChangeText: (detail: string) => void;
}

export const ReportItemView = ({ item, isSelected, onPress, detail, onChangeText }: ReportItemViewProps) => (
  <View>
    <Touch role="checkbox" aria-checked={isSelected} onPress={onPress} style={styles.row}>
      <Icon icon={isSelected ? 'checkboxfull' : 'checkbox'} size={24} />
      <I18Text text={item.content} style={styles.content} />
    </Touch>
    {isSelected && item.detail_required && (
      <TextField
        multiline
        placeholderTx="feedback.enterReason"
        autoCapitalize="sentences"
        autoCorrect
        value={detail}
        onChangeText={onChangeText}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  content: { flex: 1 },
});
