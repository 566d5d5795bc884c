/*
 * A bar with a back button and a title, and below it a white card that fills the rest of the page
 * with the class history list. The back button closes the page through the router; the page itself
 * holds no state and hands the list nothing.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { ClassHistoryListView } from '@/profile/history/ClassHistoryListView';
import { useClosePage } from '@/shell/router';
import { I18Text, Icon, Screen, ScreenBGView } from '@/ui';
import { column } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

/** The lessons alone, as an older page shows them. */
export default function ChildListRoomHistoryScreen() {
  const { t } = useTranslation();
  const close = useClosePage();
  return (
    <Screen safeAreaEdges={['top']}>
      <ScreenBGView />
      <View style={styles.bar}>
        <Icon icon="backButton" size={26} accessibilityLabel={t('common.back')} onPress={close} />
        <I18Text tx="classHistory.title" role="heading" size="md" weight="medium" align="center" style={styles.title} />
        <View style={styles.balance} />
      </View>
      <View style={styles.card}>
        <ClassHistoryListView />
      </View>
    </Screen>
  );
}

/**
 * The empty balance view is as wide as the back icon's size, 26, so the title between them stays
 * in the middle; change both together. In the card, column is spread first, so the card's own flex
 * and maxWidth win over the same keys in it.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 64, paddingHorizontal: 14 },
  title: { flex: 1 },
  balance: { width: 26 },
  card: {
    ...column,
    flex: 1,
    maxWidth: 752,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    borderTopWidth: 2,
    borderTopColor: COLOR.gray[300],
    overflow: 'hidden',
    backgroundColor: COLOR.white,
  },
});
