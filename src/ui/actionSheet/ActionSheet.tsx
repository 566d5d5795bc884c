import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useShare } from '../layout/useShare';
import { Overlay } from '../overlay';
import { I18Text } from '../text/I18Text';
import { COLOR, INK } from '../theme';
import { Touch } from '../touch/Touch';

export interface ActionSheetProps {
  isVisible: boolean;
  options: readonly string[];
  destructiveButtonIndex?: number;
  cancelButtonIndex?: number;
  /** This option only describes the others. */
  descriptionIndex?: number;
  /** For screen readers: what the options are about, where none describes it. */
  label?: string;
  onClose: () => void;
  onSelect: (index: number) => void;
}

/** A card of choices that rises from the bottom edge, and a card to cancel below it. */
export default function ActionSheet({
  isVisible,
  options,
  destructiveButtonIndex = 0,
  cancelButtonIndex = 0,
  descriptionIndex,
  label,
  onClose,
  onSelect,
}: ActionSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const width = useShare('50%', '90%');
  const cancel = options[cancelButtonIndex];
  const description = descriptionIndex === undefined ? undefined : options[descriptionIndex];
  return (
    <Overlay
      isShown={isVisible}
      onClose={onClose}
      position="bottom"
      label={description ?? label}
      style={[styles.place, { width }]}
    >
      <ScrollView style={styles.card}>
        {options.map((option, index) => {
          if (index === cancelButtonIndex) return null;
          const testID = `actionSheetOption${index}`;
          const style = [styles.row, index < options.length - 1 && styles.separator];
          if (index === descriptionIndex) {
            return (
              <View key={index} testID={testID} style={style}>
                <I18Text text={option} align="center" color={INK.gray} style={styles.label} />
              </View>
            );
          }
          const color = index === destructiveButtonIndex ? INK.red : INK.blue;
          return (
            <Touch key={index} role="button" onPress={() => onSelect(index)} testID={testID} style={style}>
              <I18Text text={option} align="center" color={color} style={styles.label} />
            </Touch>
          );
        })}
      </ScrollView>
      {cancel !== undefined && (
        <Touch
          role="button"
          onPress={() => onSelect(cancelButtonIndex)}
          style={[styles.card, styles.cancel, styles.row, { marginBottom: Math.max(10, bottom) }]}
        >
          <I18Text text={cancel} align="center" weight="medium" color={INK.blue} style={styles.label} />
        </Touch>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  place: { maxHeight: '96%' },
  /** Scrolls when there are more options than room. The way back is always in reach. */
  card: { flexGrow: 0, flexShrink: 1, marginBottom: 10, borderRadius: 15, backgroundColor: COLOR.white },
  cancel: { flexShrink: 0 },
  row: { padding: 15 },
  separator: { borderBottomWidth: 0.5, borderBottomColor: 'rgba(0, 0, 0, 0.3)' },
  label: { fontSize: 18 },
});
