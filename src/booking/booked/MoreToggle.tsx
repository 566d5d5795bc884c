import { StyleSheet, View } from 'react-native';

import { I18Text, Icon, Touch } from '@/ui';
import { INK } from '@/ui/theme';

interface MoreToggleProps {
  isOpen: boolean;
  onPress: () => void;
}

/** Unfolds the rest of a list, and folds it again. */
export const MoreToggle = ({ isOpen, onPress }: MoreToggleProps) => (
  <Touch role="button" aria-expanded={isOpen} onPress={onPress} style={styles.toggle}>
    <I18Text tx={isOpen ? 'common.action_view_collapse' : 'common.viewAll'} weight="medium" color={INK.orange} />
    <View style={isOpen && styles.turned}>
      <Icon icon="arrowDown" size={20} color={INK.orange} />
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
