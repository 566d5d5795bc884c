import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Header, Screen, ScreenBGView } from '@/ui';
import { COLOR } from '@/ui/theme';

import { ClassHistoryListView } from './ClassHistoryListView';

/** The lessons alone, as an older page shows them. */
export default function ChildListRoomHistoryScreen() {
  const { t } = useTranslation();
  return (
    <Screen>
      <ScreenBGView />
      <Header title={t('classHistory.title')} />
      <View style={styles.card}>
        <ClassHistoryListView />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    borderTopWidth: 2,
    borderTopColor: COLOR.gray[300],
    overflow: 'hidden',
    backgroundColor: COLOR.white,
  },
});
