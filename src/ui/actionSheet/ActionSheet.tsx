import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isTablet } from '../layout/deviceLayout';
import { Overlay } from '../overlay';
import { I18Text } from '../text/I18Text';
import { COLOR } from '../theme';

export interface ActionSheetProps {
  isVisible: boolean;
  options: readonly string[];
  destructiveButtonIndex?: number;
  cancelButtonIndex?: number;
  /** This option only describes the others. */
  descriptionIndex?: number;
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
  onClose,
  onSelect,
}: ActionSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const cancel = options[cancelButtonIndex];
  const description = descriptionIndex === undefined ? undefined : options[descriptionIndex];
  return (
    <Overlay isShown={isVisible} onClose={onClose} position="bottom" label={description} style={styles.place}>
      <View style={styles.card}>
        {options.map((option, index) => {
          if (index === cancelButtonIndex) return null;
          const isDescription = index === descriptionIndex;
          const color = index === destructiveButtonIndex ? COLOR.red[600] : COLOR.bluer[600];
          return (
            <Pressable
              key={index}
              role={isDescription ? undefined : 'button'}
              disabled={isDescription}
              onPress={() => onSelect(index)}
              testID={`actionSheetOption${index}`}
              style={[styles.row, index < options.length - 1 && styles.separator]}
            >
              <I18Text
                text={option}
                align="center"
                color={isDescription ? COLOR.gray[600] : color}
                style={styles.label}
              />
            </Pressable>
          );
        })}
      </View>
      {cancel !== undefined && (
        <Pressable
          role="button"
          onPress={() => onSelect(cancelButtonIndex)}
          style={[styles.card, styles.row, { marginBottom: Math.max(10, bottom) }]}
        >
          <I18Text text={cancel} align="center" weight="medium" color={COLOR.bluer[600]} style={styles.label} />
        </Pressable>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  place: { width: isTablet ? '50%' : '90%' },
  card: { marginBottom: 10, borderRadius: 15, backgroundColor: COLOR.white, overflow: 'hidden' },
  row: { padding: 15 },
  separator: { borderBottomWidth: 0.5, borderBottomColor: 'rgba(0, 0, 0, 0.3)' },
  label: { fontSize: 18 },
});
