/*
 * Lists page by page the people whom `getFriendRequest` returns. News from other learners goes
 * through `useAnswers`, which asks for the statuses of the loaded rows and leaves the list itself
 * as it is.
 */
import { StyleSheet } from 'react-native';

import { api } from '@/core/api';
import type { FriendRow } from '@/core/model/socialRecords';
import { Pages } from '@/core/paging/Pages';
import { PagedList, Screen, usePages } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { followList } from '../friends/friendship';
import { FriendItem } from './FriendItem';
import { FriendSkeletonView } from './FriendSkeletonView';
import { NobodyView } from './NobodyView';
import { useAnswers } from './useAnswers';

/**
 * The type "request" is for those who wait for the learner's answer, and would add a time to the
 * row. Here it is the learner who waits.
 */
const row = ({ item }: { item: FriendRow }) => <FriendItem item={item} type="friend" />;

/** Whom the learner has asked to be friends. */
export default function FriendRequestScreen() {
  const pages = usePages(() => new Pages(followList(api.relation.getFriendRequest)));
  useAnswers(pages);
  return (
    <Screen safeAreaEdges={['bottom']}>
      <PagedList
        pages={pages}
        renderItem={row}
        skeleton={<FriendSkeletonView />}
        empty={<NobodyView tx="profile.friends.no_request_recently" />}
        contentContainerStyle={styles.rows}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: SPACE.page, paddingBottom: 24 },
});
