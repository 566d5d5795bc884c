import { useNavigation } from '@react-navigation/native';
import { Platform, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Icon } from '@/ui/icons';

/** The way back; `onPress` takes its place. */
export function ButtonLeft({ color, onPress }: { color?: string; onPress?: () => void }) {
  const navigation = useNavigation();
  const { t } = useTranslation();
  return (
    <View style={styles.place}>
      <Icon
        icon="back"
        size={24}
        color={color}
        testID="button-left"
        accessibilityLabel={t('common.back')}
        onPress={onPress ?? navigation.goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** The bars of phones leave this room by themselves. */
  place: { marginHorizontal: Platform.OS === 'web' ? 14 : 0 },
});
