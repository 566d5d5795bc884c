/*
 * Lists the people who wait for the learner's answer, under a button that opens the requests sent.
 * Two things keep it current: `useAnswers` updates the statuses of rows already loaded, and a
 * growing count in the store reloads the pages, which is how new people get in.
 */
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import type { FriendRow } from '@/core/model/socialRecords';
import { Pages } from '@/core/paging/Pages';
import { useRelationStats } from '@/core/store/accessors';
import { $router } from '@/shell/router';
import { PagedList, PillButton, usePages } from '@/ui';
import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';

import { followList } from '../friends/friendship';
import { FriendItem } from './FriendItem';
import { FriendSkeletonView } from './FriendSkeletonView';
import { NobodyView } from './NobodyView';
import { useAnswers } from './useAnswers';
import { useChangeOf } from './useChangeOf';
import { withCounts } from './withCounts';

const row = ({ item }: { item: FriendRow }) => <FriendItem item={item} type="request" />;

const SentRequests = () => (
  <View style={styles.sent}>
    <PillButton tx="profile.friends.request_sent" look="quiet" onPress={() => $router.push('FriendRequest')} />
  </View>
);

/** Who would like to be the learner's friend, and the way to those whom the learner has asked. */
export function FriendResponseList() {
  // `withCounts` asks for the learner's counts along with each first page, so the number on the
  // tab and the rows are fetched at about the same time.
  const pages = usePages(() => new Pages(withCounts(followList(api.relation.getFriendResponse))), {
    reloadsOnReturn: true,
  });
  useAnswers(pages);
  // A count going from 2 to 3 gives 1 and reloads; from 3 to 2 it gives -1 and nothing happens.
  const [stats] = useRelationStats();
  // Who has just been answered stays in sight.
  useChangeOf(stats?.friend_receive_count, (by) => by > 0 && void pages.reload());
  return (
    <PagedList
      pages={pages}
      renderItem={row}
      skeleton={<FriendSkeletonView />}
      empty={<NobodyView tx="profile.friends.no_request_recently" />}
      ListHeaderComponent={SentRequests}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({
  rows: { padding: SPACE.page, paddingBottom: 24 },
  sent: { ...column, alignItems: 'flex-start' },
});
