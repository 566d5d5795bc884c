import { StyleSheet, View, type ViewStyle } from 'react-native';

import { ChasingDots, I18Text, Icon, type IconName, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

import { menuRow } from './menuRow';

interface SettingItemViewProps {
  iconName: IconName;
  /** Translated by its owner. */
  title: string;
  onPress?: () => void;
  color?: string;
  backgroundColor?: string;
  alignSelf?: ViewStyle['alignSelf'];
  weight?: 'normal' | 'medium' | 'bold';
  /** Dots stand in the icon's place. */
  isLoading?: boolean;
}

/** A row of the profile's menus. */
export function SettingItemView({
  iconName,
  title,
  onPress,
  color,
  backgroundColor,
  alignSelf,
  weight,
  isLoading = false,
}: SettingItemViewProps) {
  return (
    <Touch role="button" aria-busy={isLoading} onPress={onPress} style={[menuRow, { backgroundColor, alignSelf }]}>
      <View style={styles.icon}>
        {isLoading ? (
          <ChasingDots size={24} color={color ?? COLOR.gray[700]} />
        ) : (
          <Icon icon={iconName} size={24} color={color} />
        )}
      </View>
      <I18Text text={title} color={color} weight={weight} style={styles.title} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
