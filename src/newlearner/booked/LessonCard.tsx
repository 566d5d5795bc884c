import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text, Touch } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

interface LessonCardProps {
  /** Stands beside the rows. */
  picture?: ReactNode;
  /** The rows hold a link that does the same. */
  onPress?: () => void;
  children: ReactNode;
}

/** "Your trial class", with what is known of it. */
export function LessonCard({ picture, onPress, children }: LessonCardProps) {
  const content = (
    <>
      {picture && <View style={styles.side}>{picture}</View>}
      <View style={styles.rows}>
        <I18Text tx="global.yourTrialClass" role="heading" size="lg" weight="bold" />
        {children}
      </View>
    </>
  );
  if (!onPress) return <View style={styles.card}>{content}</View>;
  return (
    <Touch role="group" onPress={onPress} style={styles.card}>
      {content}
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: isTablet ? '60%' : '100%',
    // On a phone held sideways.
    maxWidth: isTablet ? undefined : 480,
    flexDirection: 'row',
    gap: 24,
    padding: isTablet ? 24 : 16,
    // Lifts it off a tinted page.
    borderWidth: 1,
    borderColor: COLOR.white,
    borderRadius: 24,
    backgroundColor: COLOR.white,
    backgroundImage: `linear-gradient(to right, ${COLOR.bluer[100]}, ${COLOR.primary[100]})`,
  },
  side: { flex: 1, justifyContent: 'center' },
  rows: { flex: 1, gap: SPACE.blocks },
});
