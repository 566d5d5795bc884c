import { useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { ActivityButton, I18Text, Icon, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { titleOf } from './titleOf';

/** Stands where a screen is still to come: its title and a way back. */
export default function PlaceholderScreen() {
  const { name, key } = useRoute();
  const { t } = useTranslation();
  const hasPageBelow = useNavigationState(({ type, routes }) => type === 'stack' && routes[0]?.key !== key);
  return (
    <Screen safeAreaEdges={['top', 'bottom']} contentContainerStyle={styles.page}>
      <View style={styles.center}>
        <Icon icon="tavofighting" size={120} />
        <I18Text text={titleOf(name, t)} size="lg" weight="medium" align="center" role="heading" />
      </View>
      {hasPageBelow && (
        <ActivityButton
          tx="common.back"
          weight="medium"
          color={COLOR.white}
          backgroundColor={COLOR.primary[500]}
          style={styles.button}
          onPress={() => $router.pop()}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: 24 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  button: { width: '100%', maxWidth: 400, height: 50, borderRadius: 25 },
});
