import { StyleSheet } from 'react-native';

import { COLOR } from '@/ui/theme';
import { Icon, type IconName } from '@/ui';

interface SocialButtonProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  backgroundColor?: string;
}

/** A round button with the mark of a provider. */
export const SocialButton = ({ icon, label, onPress, backgroundColor = COLOR.white }: SocialButtonProps) => (
  <Icon
    icon={icon}
    size={24}
    onPress={onPress}
    accessibilityLabel={label}
    containerStyle={[styles.button, { backgroundColor }]}
  />
);

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLOR.gray[200],
  },
});
