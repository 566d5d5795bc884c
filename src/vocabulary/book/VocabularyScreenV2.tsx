import { useNavigation } from '@react-navigation/native';

import { useTranslation } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { Icon, Screen, TabView } from '@/ui';

import { ListNoteSaved } from '../notes/ListNoteSaved';
import { TabVocabulary } from './TabVocabulary';

const TABS = [
  { key: 'tab1', tx: 'tabbar.saved', page: <TabVocabulary /> },
  { key: 'tab2', tx: 'tabbar.saveMessage', page: <ListNoteSaved /> },
] as const;

/** What the learner keeps: words, and sentences of lessons' chats. */
export function VocabularyScreenV2() {
  const { t } = useTranslation();
  const isTab = useNavigation().getState()?.type === 'tab';
  const close = useClosePage();
  return (
    <Screen safeAreaEdges={['top']}>
      <TabView
        tabs={TABS}
        left={isTab ? undefined : <Icon icon="back" accessibilityLabel={t('common.back')} onPress={close} />}
      />
    </Screen>
  );
}
