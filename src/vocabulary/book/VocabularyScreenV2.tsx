import { StyleSheet, View } from 'react-native';

import { Screen, TabView } from '@/ui';
import { COLOR } from '@/ui/theme';

import { GROUND } from '../ground';
import { ListNoteSaved } from '../notes/ListNoteSaved';
import { TabVocabulary } from './TabVocabulary';
import { useBackIcon } from './useBackIcon';

const styles = StyleSheet.create({
  /** The same line with and without a way back. */
  bar: { borderBottomWidth: 1, borderBottomColor: COLOR.gray[300] },
  notes: { flex: 1, backgroundColor: GROUND },
});

const notes = (
  <View style={styles.notes}>
    <ListNoteSaved />
  </View>
);

const TABS = [
  { key: 'tab1', tx: 'tabbar.saved', page: <TabVocabulary /> },
  { key: 'tab2', tx: 'tabbar.saveMessage', page: notes },
] as const;

/** What the learner keeps: words, and sentences of lessons' chats. */
export const VocabularyScreenV2 = () => (
  <Screen safeAreaEdges={['top']}>
    <TabView tabs={TABS} left={useBackIcon()} barStyle={styles.bar} />
  </Screen>
);
