import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import type { TextSize } from '@/ui/text/I18Text';
import { INK } from '@/ui/theme';

export interface RowTitleProps {
  tx?: TranslationKey;
  /** In place of `tx`. */
  text?: string;
  size?: TextSize;
  /** Leads to more of the same. */
  onPress?: () => void;
  /** Says so at the end of the line. */
  more?: string;
}

/** Stands above a row of cards. */
export function RowTitle({ tx, text, size = 'md', onPress, more }: RowTitleProps) {
  const title = <I18Text tx={tx} text={text} size={size} weight="bold" style={styles.text} />;
  return (
    <View role="heading" aria-level={2} style={styles.title}>
      {onPress ? (
        <Touch role="button" onPress={onPress} style={styles.way}>
          {title}
          <View style={styles.more}>
            {more && <I18Text text={more} weight="medium" color={INK.orange} />}
            <Icon icon="caretRight" color={more && INK.orange} />
          </View>
        </Touch>
      ) : (
        title
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: SPACE.page },
  way: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  text: { flexShrink: 1 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
