/*
 * Shows a discount chip and the former price struck through, each only when it is given. Both
 * arrive as finished text: CoursePrice turns a discount of 20 into "-20 %".
 */
import { StyleSheet, View } from 'react-native';

import { Chip, I18Text } from '@/ui';
import { COLOR, INK } from '@/ui/theme';

/**
 * With neither, an empty row remains.
 */
interface ReductionProps {
  /** As "-20%". */
  share?: string;
  /** The price without it. */
  before?: string;
}

/** How much a price is reduced. */
export const Reduction = ({ share, before }: ReductionProps) => (
  <View style={styles.line}>
    {share && <Chip text={share} fill={COLOR.yellow} />}
    {before && <I18Text text={before} size="xs" color={INK.gray} style={styles.before} />}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  before: { textDecorationLine: 'line-through' },
});
