import { StyleSheet, View } from 'react-native';

import { type TranslationKey, useTranslation } from '@/i18n';
import { useRoom } from '@/realtime';
import { BottomSheet, I18Text, I18TextMarkdown, Icon, type IconName, MainButton, useShownSheet } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';

// A poor connection is what one of them tells of.
fetchIcons('holdToTalk');

interface NoticeSheetProps {
  /** It opens each time that this becomes true. */
  isDue: boolean;
  icon: IconName;
  title: TranslationKey;
  text: TranslationKey;
}

/** Explains what the teacher has switched for the learner. It goes when that is switched back, or the lesson over. */
export function NoticeSheet({ isDue, icon, title, text }: NoticeSheetProps) {
  const { t } = useTranslation();
  // Below a large picture the button would be out of sight.
  const isLow = useIsLow();
  const sheet = useShownSheet(useRoom().currentState === 'joined' && isDue);
  return (
    <BottomSheet ref={sheet} label={t(title)}>
      <View style={styles.content}>
        <Icon icon={icon} style={isLow && styles.small} />
        <I18Text tx={title} role="heading" size="lg" weight="bold" align="center" />
        <I18TextMarkdown tx={text} align="center" />
        <MainButton tx="common.iUnderstood" onPress={() => sheet.current?.dismiss()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACE.blocks, padding: SPACE.dialog, paddingTop: 8 },
  small: { height: 72 },
});
