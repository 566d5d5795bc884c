import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName } from '@/ui';
import { useIsLow } from '@/ui/layout/useIsLow';
import { COLOR } from '@/ui/theme';

interface NoticeProps {
  icon: IconName;
  title?: TranslationKey;
  /** What there is to say, or its key. */
  text: string | { tx: TranslationKey };
  /** At most so many lines of it. */
  lines?: number;
  /** The ways on. */
  children: ReactNode;
}

/** What has happened in a room, or is about to. */
export function Notice({ icon, title, text, lines, children }: NoticeProps) {
  // Below a picture the buttons would be out of sight.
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
  content: { alignSelf: 'stretch', alignItems: 'center', gap: 12, padding: 24, paddingTop: 20 },
  /** Below the figures there is room already. */
  picture: { marginBottom: -8 },
  texts: { alignItems: 'center', gap: 6, marginBottom: 12 },
});
