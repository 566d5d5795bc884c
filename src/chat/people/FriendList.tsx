/*
 * Draws a search field above one list whose pages come from a `Friends` object. What is typed goes
 * two ways: into local state, which the field shows at once, and to `friends`, which changes
 * `term` and `shown` only when an answer has come. Until then the list keeps its earlier rows
 * under the newer text, so the key, the empty view and the toggle go by `term`, not by `text`.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { useStateOf } from '@/core/State';
import { useRelationStats } from '@/core/store/accessors';
import { PagedList, SearchField, SearchSpinner, usePages } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';

import { EmptyFriendView } from './EmptyFriendView';
import { type ListedRow, Friends } from './Friends';
import { FriendSkeletonView } from './FriendSkeletonView';
import { ListedRowView } from './ListedRowView';
import { useChangeOf } from './useChangeOf';

const row = ({ item }: { item: ListedRow }) => <ListedRowView item={item} />;

/** The learner's friends, a search among them, and others who would suit. */
export function FriendList() {
  const friends = usePages(() => new Friends(api.relation), { reloadsOnReturn: true });
  const { term, shown, isSearching } = useStateOf(friends.state);
  const [text, setText] = useState('');
  const [stats] = useRelationStats();
  // The count as first known causes no reload, only a later difference does: from 4 to 5 or from 5
  // to 4. The reload covers search results too, if they are shown.
  useChangeOf(stats?.friend_count, () => void friends.reload());

  const type = (typed: string) => {
    setText(typed);
    friends.search(typed);
  };
  const toggle = () => {
    Keyboard.dismiss();
    // Putting the results away leaves `text` alone, so the field keeps its words and the next
    // toggle submits them again.
    if (term) friends.search('');
    else friends.submit(text);
  };
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchField
          placeholderTx="profile.friends.search"
          value={text}
          onChange={type}
          onSubmit={() => friends.submit(text)}
          onToggle={toggle}
          areResultsShown={term !== ''}
        />
      </View>
      <View style={styles.page}>
        <PagedList
          // However far down the learner was, the results begin at their top.
          key={String(term === '')}
          pages={shown}
          renderItem={row}
          skeleton={<FriendSkeletonView />}
          empty={<EmptyFriendView name={term} />}
          hasRetry={term !== ''}
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.rows}
        />
        <SearchSpinner isShown={isSearching} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { ...paddedColumn, paddingVertical: 12 },
  rows: { paddingHorizontal: SPACE.page, paddingBottom: 24 },
});
