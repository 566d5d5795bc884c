import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

interface GuideStepProps {
  number: number;
  title: ReactNode;
  /** Else a line leads on to the next one. */
  isLast?: boolean;
  children: ReactNode;
}

/** One step of the guide, with its number at the side. */
export const GuideStep = ({ number, title, isLast = false, children }: GuideStepProps) => (
  <View style={styles.step}>
    <View style={styles.side}>
      <View style={styles.badge}>
        <I18Text text={String(number)} size="xs" weight="bold" color={BADGE.color} />
      </View>
      {!isLast && (
        <View style={styles.line}>
          <View style={styles.dashes} />
        </View>
      )}
    </View>
    <View style={styles.content}>
      {title}
      {children}
    </View>
  </View>
);

const BADGE = paint(COLOR.primary[500]);
const SIZE = 28;

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  side: { alignItems: 'center' },
  badge: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BADGE.backgroundColor,
  },
  line: { flex: 1, width: 1, marginVertical: 6, overflow: 'hidden' },
  // Phones dash a border only where all four sides have it.
  dashes: { flex: 1, width: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: COLOR.background[400] },
  content: { flex: 1, paddingBottom: 24 },
});
