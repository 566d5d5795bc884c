import { useNavigation } from '@react-navigation/native';

import { Icon } from '@/ui/icons';

/** The way back; `onPress` takes its place. */
export function ButtonLeft({ color, onPress }: { color?: string; onPress?: () => void }) {
  const navigation = useNavigation();
  return (
    <Icon
      icon="back"
      size={24}
      color={color}
      testID="button-left"
      accessibilityLabel="Back"
      onPress={onPress ?? navigation.goBack}
    />
  );
}
