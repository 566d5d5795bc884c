import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';
import { COLOR } from '@/ui/theme';

interface NoticeProps {
  icon: IconName;
  title?: TranslationKey;
  /** What there is to say, or its key. */
  text: string | { tx: TranslationKey };
  /** How many lines of the text show at most. */
  lines?: number;
  /** The ways on. */
  children: ReactNode;
}

/** Fills a sheet or dialog that tells what has happened in a room, or asks before it does. */
export function Notice({ icon, title, text, lines, children }: NoticeProps) {
  // In a low window the picture would push the buttons out of sight.
  const isLow = useIsLow();
  const words = typeof text === 'string' ? { text } : text;
  return (
    <View style={styles.content}>
      {!isLow && <Icon icon={icon} size={140} containerStyle={styles.picture} />}
      <View style={styles.texts}>
        {title && <I18Text tx={title} role="heading" size="lg" weight="bold" align="center" />}
        <I18Text {...words} align="center" color={title && COLOR.gray[700]} numberOfLines={lines} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', alignItems: 'center', gap: 12, padding: SPACE.dialog, paddingTop: 20 },
  /** The pictures themselves end with some empty space. */
  picture: { marginBottom: -8 },
  texts: { alignItems: 'center', gap: 6, marginBottom: 12 },
});
