import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName, ShimmerPlaceholder } from '@/ui';
import { SPACE } from '@/ui/layout/space';

interface CountBoxProps {
  icon: IconName;
  /** Absent until it is known. */
  count?: number;
  tx: TranslationKey;
  color: string;
}

/** How many answers were of one kind. Its colour only tints it: on that, dark letters can be read. */
export const CountBox = ({ icon, count, tx, color }: CountBoxProps) => (
  <View style={[styles.box, { backgroundColor: `${color}4d` }]}>
    <Icon icon={icon} size={32} />
    <ShimmerPlaceholder loading={count === undefined} width={48} style={styles.waiting} shimmerStyle={styles.shimmer}>
      <I18Text text={String(count)} size={56} weight="medium" style={styles.count} />
    </ShimmerPlaceholder>
    <I18Text tx={tx} size="lg" align="center" />
  </View>
);

const LINE = 64;

const styles = StyleSheet.create({
  /** At 200 % zoom one stands below the other. */
  box: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 120,
    alignItems: 'center',
    gap: 4,
    padding: SPACE.card,
    borderRadius: 24,
  },
  count: { lineHeight: LINE },
  waiting: { minHeight: LINE, justifyContent: 'center' },
  shimmer: { height: 40, borderRadius: 8 },
});
