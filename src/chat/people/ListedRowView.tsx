/*
 * Turns one entry of the friends list into what is drawn for it. Marks and people share the list
 * and are told apart by `id`: the three words belong to marks, and anything else is taken for a
 * person.
 */
import { StyleSheet, View } from 'react-native';

import { useRelationStats } from '@/core/store/accessors';
import { I18Text } from '@/ui';
import { column } from '@/ui/layout/column';

import { EmptyFriendView } from './EmptyFriendView';
import { FriendItem } from './FriendItem';
import type { ListedRow } from './Friends';

function FriendCount() {
  const [stats] = useRelationStats();
  const num = stats?.friend_count;
  // `!!` turns a count of 0 into false. A bare 0 would be rendered as text outside a text element,
  // which React Native doesn't allow.
  return (
    !!num && (
      <View style={styles.title}>
        <I18Text tx="profile.friends.num_friend" txOptions={{ num }} role="heading" weight="bold" />
      </View>
    )
  );
}

/** A row of the friends tab: somebody, or what stands above them. */
export function ListedRowView({ item }: { item: ListedRow }) {
  switch (item.id) {
    case 'friends':
      return <FriendCount />;
    case 'nobody':
      return <EmptyFriendView />;
    case 'suitable':
      return (
        <View style={[styles.title, styles.next]}>
          <I18Text tx="profile.friends.suitable" role="heading" size="md" weight="bold" />
        </View>
      );
    default:
      // The check also narrows the type to a person; a row without a `status` key draws nothing.
      return 'status' in item && <FriendItem item={item} type="friend" />;
  }
}

const styles = StyleSheet.create({
  title: { ...column, paddingTop: 8 },
  next: { paddingTop: 32 },
});
