import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { UserLevel } from '@/core/model/enums';
import { session } from '@/core/session/session';
import { useStateOf } from '@/core/State';
import { store } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { Icon, Screen, SearchField, SearchSpinner } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { SearchLists } from './SearchLists';
import { TopicSearch } from './TopicSearch';

const ownLevel = () => store.getState().USER.current?.level ?? UserLevel.TEST;

/** Finds topics by their titles. */
export default function SearchScreen() {
  const { t } = useTranslation();
  const close = useClosePage();
  const [text, setText] = useState('');
  const [search] = useState(() => new TopicSearch((query, next) => api.topics.searchTopic(query, ownLevel(), next)));
  const { isSearching } = useStateOf(search.state);
  useEffect(() => {
    const removal = session.onEnd(search.clear);
    return () => {
      removal();
      search.clear();
    };
  }, [search]);

  const type = (typed: string) => {
    setText(typed);
    search.type(typed);
  };
  return (
    <Screen safeAreaEdges={['top']}>
      <View style={styles.bar}>
        <Icon icon="back" accessibilityLabel={t('common.back')} onPress={close} />
        <View style={styles.field}>
          <SearchField
            placeholderTx="daily.searchTopic"
            value={text}
            onChange={type}
            onSubmit={() => search.submit(text)}
          />
        </View>
      </View>
      <View style={styles.page}>
        <SearchLists search={search} />
        <SearchSpinner isShown={isSearching} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: SPACE.page, paddingVertical: 8 },
  field: { flex: 1 },
  page: { flex: 1 },
});
