import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, Touch } from '@/ui';

export interface RowTitleProps {
  tx?: TranslationKey;
  /** In place of `tx`. */
  text?: string;
  /** Leads to more of the same. */
  onPress?: () => void;
}

/** Stands above a row of cards. */
export function RowTitle({ tx, text, onPress }: RowTitleProps) {
  const title = <I18Text tx={tx} text={text} size="md" weight="bold" style={styles.text} />;
  return (
    <View role="heading" style={styles.title}>
      {onPress ? (
        <Touch role="button" onPress={onPress} style={styles.way}>
          {title}
          <Icon icon="caretRight" />
        </Touch>
      ) : (
        title
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  way: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  text: { flexShrink: 1 },
});
