import { Screen, TabView } from '@/ui';

import { ListNoteSaved } from '../notes/ListNoteSaved';
import { TabVocabulary } from './TabVocabulary';
import { useBackIcon } from './useBackIcon';

const TABS = [
  { key: 'tab1', tx: 'tabbar.saved', page: <TabVocabulary /> },
  { key: 'tab2', tx: 'tabbar.saveMessage', page: <ListNoteSaved /> },
] as const;

/** What the learner keeps: words, and sentences of lessons' chats. */
export const VocabularyScreenV2 = () => (
  <Screen safeAreaEdges={['top']}>
    <TabView tabs={TABS} left={useBackIcon()} />
  </Screen>
);
