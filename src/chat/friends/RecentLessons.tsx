import { StyleSheet, View } from 'react-native';

import { useFetchBookHistoryofFriend } from '@/core/queries/detailQueries';
import { useTranslation } from '@/i18n';
import { MessageView, ShimmerPlaceholder } from '@/ui';

import type { FriendPlace } from './friendBlock';
import { RecentHistoryItem } from './RecentHistoryItem';

const LoadingLesson = () => (
  <View style={styles.row}>
    <ShimmerPlaceholder loading shimmerStyle={styles.picture} />
    <View style={styles.texts}>
      <ShimmerPlaceholder loading width="80%" />
      <ShimmerPlaceholder loading width="40%" />
    </View>
  </View>
);

interface RecentLessonsProps {
  userId: number;
  name?: string;
  type?: FriendPlace;
  onLeave?: () => void;
}

/** The latest lessons of a learner. */
export function RecentLessons({ userId, name = '', type, onLeave }: RecentLessonsProps) {
  const { t } = useTranslation();
  const { data, isPending } = useFetchBookHistoryofFriend(userId);
  if (isPending) return [0, 1, 2].map((row) => <LoadingLesson key={row} />);
  const lessons = data?.data ?? [];
  if (lessons.length === 0) return <MessageView icon="zerirev" text={t('profile.friends.no_activity', { name })} />;
  return lessons.map((lesson) => <RecentHistoryItem key={lesson.id} item={lesson} type={type} onLeave={onLeave} />);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  picture: { width: 72, height: 72, borderRadius: 36, margin: 0 },
  texts: { flex: 1, gap: 4 },
});
