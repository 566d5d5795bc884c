/*
 * Shows the count of received requests as a badge, read from the store and refreshed whenever
 * `useNews` reports a change. With a count of 0, or none known yet, it draws nothing.
 */
import { StyleSheet, View } from 'react-native';

import { useRelationStats } from '@/core/store/accessors';
import { I18Text } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

import { useNews } from '../friends/useNews';

const { backgroundColor, color } = paint(COLOR.red[600]);

/** How many learners wait for an answer. */
export function NumberOfReceiveRequestFriendView() {
  const [stats, refresh] = useRelationStats();
  useNews(refresh);
  const count = stats?.friend_receive_count ?? 0;
  return (
    count > 0 && (
      <View style={styles.badge}>
        <I18Text text={String(count)} size="xxs" weight="medium" color={color} />
      </View>
    )
  );
}

/**
 * As wide as it is high at the least, with half of that as radius: a short number sits in a
 * circle, a longer one stretches it.
 */
const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor,
  },
});
