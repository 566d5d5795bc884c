import { StyleSheet, View } from 'react-native';

import { ActivityButton } from '@/ui/button/ActivityButton';
import { I18Text } from '@/ui/text/I18Text';
import { COLOR } from '@/ui/theme';

/** A page whose code could not be fetched. */
export const ScreenUnavailable = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <I18Text tx="internet.unknown-error" align="center" />
    <ActivityButton
      tx="vocabulary.action_retry"
      color={COLOR.white}
      backgroundColor={COLOR.primary[500]}
      style={styles.button}
      onPress={onRetry}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  button: { width: 200, height: 46, borderRadius: 23 },
});
