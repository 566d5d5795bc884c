import { StyleSheet, View } from 'react-native';

import { ChasingDots, I18Text, Icon, type IconName, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

interface SheetActionProps {
  icon: IconName;
  label: string;
  color?: string;
  ink?: string;
  isBusy?: boolean;
  /** Missing while there is nothing to do yet: the button is disabled. */
  onPress?: () => void;
}

/** One of several small steps beside each other: an icon over its name. */
export const SheetAction = ({
  icon,
  label,
  color = COLOR.gray[700],
  ink = COLOR.gray[700],
  isBusy = false,
  onPress,
}: SheetActionProps) => (
  <Touch
    role="button"
    aria-label={label.replace('\n', ' ')}
    aria-busy={isBusy}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.action, !onPress && styles.off]}
  >
    <View style={styles.icon}>
      {isBusy ? <ChasingDots color={color} /> : <Icon icon={icon} size={24} color={color} />}
    </View>
    <I18Text text={label} size="xs" weight="medium" align="center" color={ink} />
  </Touch>
);

const styles = StyleSheet.create({
  action: { flex: 1, alignItems: 'center', alignSelf: 'stretch', gap: 6, paddingVertical: 8, borderRadius: 12 },
  off: { opacity: 0.4 },
  icon: { height: 28, justifyContent: 'center' },
});
