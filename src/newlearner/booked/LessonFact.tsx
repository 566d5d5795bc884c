import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

interface LessonFactProps {
  icon: IconName;
  tx: TranslationKey;
  /** The value stands below its label, not beside it. */
  isStacked?: boolean;
  onPress?: () => void;
  children: ReactNode;
}

/** One thing about a lesson: what it is, and its value. */
export function LessonFact({ icon, tx, isStacked = false, onPress, children }: LessonFactProps) {
  const content = (
    <>
      <View style={[styles.label, !isStacked && styles.third]}>
        <Icon icon={icon} size={20} color={COLOR.gray[900]} />
        <I18Text tx={tx} color={COLOR.gray[700]} style={styles.name} />
      </View>
      <View style={!isStacked && styles.value}>{children}</View>
    </>
  );
  const look = isStacked ? styles.stack : styles.row;
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Touch role="link" onPress={onPress} style={look}>
      {content}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, borderRadius: 12 },
  stack: { gap: 8, borderRadius: 12 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** On a narrow phone the longest word needs more. */
  third: { flex: 1, minWidth: 92 },
  name: { flexShrink: 1 },
  value: { flex: 2 },
});
