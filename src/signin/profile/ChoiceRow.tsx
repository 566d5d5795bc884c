import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { I18Text, Icon, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

interface ChoiceRowProps {
  picture: ReactNode;
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

/** One of the answers of which only one is true. */
export const ChoiceRow = ({ picture, label, isChosen, onPress }: ChoiceRowProps) => (
  <Touch role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.row, isChosen && styles.chosen]}>
    {picture}
    <I18Text text={label} style={styles.label} />
    <Icon icon={isChosen ? 'ratioSelected' : 'ratio'} size={24} />
  </Touch>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: SPACE.card,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: COLOR.gray[300],
    borderRadius: 14,
  },
  chosen: { borderColor: COLOR.primary[500] },
  label: { flex: 1 },
});
