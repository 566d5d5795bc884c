import { StyleSheet, View } from 'react-native';

import { useChild } from '@/core/store/accessors';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { getAppLanguage } from '@/platform/storage';
import { usePushNotification } from '@/realtime';
import { $router, useClosePage } from '@/shell/router';
import { signOut } from '@/shell/session/signOut';
import { BGIconButton, Flag, I18Text, MainButton, Outlook, Screen, Touch } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { flagCountry } from './flagCountry';

/** An older menu: the language, and the way out. */
export default function MenuScreen() {
  const { t } = useTranslation();
  const close = useClosePage();
  const { unregisterAll } = usePushNotification();
  const logout = useTask(() => {
    unregisterAll();
    return signOut('Splasher');
  });
  const child = useChild();
  const language = child?.lang ?? getAppLanguage() ?? '';
  return (
    <Screen
      preset="scroll"
      safeAreaEdges={['top']}
      backgroundColor={COLOR.background[500]}
      contentContainerStyle={styles.page}
    >
      <View style={styles.content}>
        <BGIconButton
          bgIcon="buttonYellowCircle"
          icon="x"
          size={20}
          color={COLOR.gray[900]}
          accessibilityLabel={t('common.action_close')}
          onPress={close}
          style={styles.close}
        />
        <Touch role="button" onPress={() => $router.push('SelectLanguageScreen')} style={styles.row}>
          <I18Text tx="menu.language" style={styles.title} />
          <I18Text text={language} />
          <Flag country={flagCountry[language as keyof typeof flagCountry] ?? ''} size={24} />
        </Touch>
        <MainButton tx="auth.logout" look="white" isLoading={logout.isBusy} onPress={() => void logout.run()} />
      </View>
      <Outlook tavo="tavoLeave" isAtEdge />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  content: { ...paddedColumn, flexGrow: 1, gap: SPACE.blocks, alignItems: 'flex-start', paddingVertical: 16 },
  close: { width: 32, height: 32 },
  row: {
    alignSelf: 'stretch',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#E7DED3',
  },
  title: { flex: 1 },
});
