import { StyleSheet } from 'react-native';

import { Icon, type IconName } from '../icons';

interface WordIconProps {
  icon: IconName;
  /** What it does, and to which word. */
  label: string;
  /** Of a bookmark: the word is in the learner's word book. */
  isSaved?: boolean;
  isBusy?: boolean;
  onPress: () => void;
}

/** In the corner of a word's card. */
export const WordIcon = ({ icon, label, isSaved, isBusy, onPress }: WordIconProps) => (
  <Icon
    icon={icon}
    size={24}
    role={isSaved === undefined ? undefined : 'switch'}
    aria-checked={isSaved}
    accessibilityLabel={label}
    aria-busy={isBusy}
    onPress={onPress}
    containerStyle={[styles.button, isBusy && styles.busy]}
  />
);

const styles = StyleSheet.create({
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  busy: { opacity: 0.5 },
});
