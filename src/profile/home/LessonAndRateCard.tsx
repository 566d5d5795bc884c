import { StyleSheet, View } from 'react-native';

import { useUserInfo } from '@/core/store/accessors';
import { useAppSelector } from '@/core/store/store';
import { useProfilePage } from '@/shell/router';
import { I18Text, Icon, Touch } from '@/ui';
import { column } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';
import { INK } from '@/ui/theme';

import { Card } from '../rows/Card';
import { starsOf } from './starsOf';

const Count = ({ value, of }: { value: number | string; of?: number }) => (
  <I18Text size="xl" weight="bold">
    {value}
    {of !== undefined && <I18Text text={`/${of}`} color={INK.gray} />}
  </I18Text>
);

interface LessonAndRateCardProps {
  /** The learner's sessions are known, or have been waited for long enough. Before, nobody says that there are none. */
  isWhole: boolean;
}

/** How much the learner has talked and listened, and what a teacher last thought of it. */
export function LessonAndRateCard({ isWhole }: LessonAndRateCardProps) {
  const user = useUserInfo();
  const stats = useAppSelector(({ USER }) => USER.packageStats);
  const open = useProfilePage();
  const score = user?.newest_rating_score;
  return (
    <>
      <View style={styles.tiles}>
        <Card style={styles.card}>
          <Touch role="button" onPress={() => open('History')} style={styles.tile}>
            <View style={styles.heading}>
              <I18Text tx="profile.months_studied" size="xs" numberOfLines={2} style={styles.title} />
              <Icon icon="chevronright" size={20} color={INK.gray} />
            </View>
            <View style={styles.count}>
              <Icon icon="onlinelearning" size={32} />
              <Count value={user?.room_talk_count ?? 0} of={isWhole ? (stats?.total_session_count ?? 0) : undefined} />
            </View>
          </Touch>
        </Card>
        <Card style={styles.card}>
          <View style={styles.tile}>
            <View style={styles.heading}>
              <I18Text tx="profile.months_listen" size="xs" numberOfLines={2} style={styles.title} />
            </View>
            <View style={styles.count}>
              <Icon icon="headphone" size={32} />
              <Count value={user?.room_listen_count ?? 0} />
            </View>
          </View>
        </Card>
      </View>
      <Card style={styles.rating}>
        <Touch role="button" onPress={() => open('HistoryRating')} style={styles.ratingRow}>
          <View style={styles.texts}>
            <I18Text tx="profile.rate_recently" size="xs" />
            <View style={styles.score}>
              <Count value={score ?? ''} of={5} />
              <View style={styles.stars}>
                {starsOf(score ?? 0).map((icon, at) => (
                  <Icon key={at} icon={icon} size={24} />
                ))}
              </View>
            </View>
          </View>
          <Icon icon="chevronright" size={20} color={INK.gray} />
        </Touch>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { ...column, flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.blocks },
  card: { flexGrow: 1, flexShrink: 1, flexBasis: 120, width: 'auto', alignSelf: 'stretch', paddingHorizontal: 0 },
  tile: { flexGrow: 1, justifyContent: 'space-between', gap: 4, padding: SPACE.card, borderRadius: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 20 },
  title: { flex: 1 },
  count: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  rating: { paddingHorizontal: 0 },
  ratingRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: SPACE.card,
    paddingVertical: 12,
    borderRadius: 16,
  },
  /** One line where it has room. */
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  stars: { flexDirection: 'row' },
  score: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
