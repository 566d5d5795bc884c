import { StyleSheet, View } from 'react-native';

import type { FriendRow } from '@/core/model/socialRecords';
import { selectAllFriendSuggest } from '@/core/store/relationSlice';
import { useAppSelector } from '@/core/store/store';
import { I18Text, LongList } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { FriendCard } from './FriendCard';

const card = ({ item }: { item: FriendRow }) => <FriendCard item={item} />;

/** Other learners to talk to, between the rooms. */
export function FriendList() {
  const friends = useAppSelector(selectAllFriendSuggest);
  if (friends.length === 0) return null;
  return (
    <View style={styles.block}>
      <I18Text tx="groupTalkTab.titleAddFriend" role="heading" weight="medium" style={styles.title} />
      <LongList
        horizontal
        data={friends}
        renderItem={card}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingVertical: 12, marginBottom: 12 },
  title: { paddingHorizontal: SPACE.page },
  cards: { paddingHorizontal: 8 },
});
