import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { useIsWide } from '@/ui/layout/useIsWide';
import { useShare } from '@/ui/layout/useShare';
import { COLOR } from '@/ui/theme';

interface LessonCardProps {
  /** Stands beside the rows, where there is room for it. */
  picture?: ReactNode;
  /** The rows hold a link that does the same. */
  onPress?: () => void;
  children: ReactNode;
}

/** "Your trial class", with what is known of it. */
export function LessonCard({ picture, onPress, children }: LessonCardProps) {
  const width = useShare('60%');
  const isWide = useIsWide();
  const look = [styles.card, { width }, isWide && styles.beside];
  const content = (
    <>
      {picture && <View style={isWide && styles.side}>{picture}</View>}
      <View style={[styles.rows, isWide && styles.part]}>
        <I18Text tx="global.yourTrialClass" role="heading" size="lg" weight="bold" />
        {children}
      </View>
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Touch role="group" onPress={onPress} style={look}>
      {content}
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    // On a phone held sideways.
    maxWidth: isTablet ? undefined : 480,
    gap: 24,
    padding: isTablet ? 24 : 16,
    // Lifts it off a tinted page.
    borderWidth: 1,
    borderColor: COLOR.white,
    borderRadius: 24,
    backgroundColor: COLOR.white,
    backgroundImage: `linear-gradient(to right, ${COLOR.bluer[100]}, ${COLOR.primary[100]})`,
  },
  beside: { flexDirection: 'row' },
  side: { flex: 1, justifyContent: 'center' },
  rows: { gap: SPACE.blocks },
  part: { flex: 1 },
});
