/*
 * Draws one suggested teacher as a small centred column: the picture, the name beside a flag, the
 * rating with its votes. The column is one button that calls onOpen, and the favourite button is
 * its sibling rather than its child, so a press on the heart does not open the profile too.
 */
import { StyleSheet, View } from 'react-native';

import { DailyFavouriteModButton } from '@/booking';
import type { ModeratorSuggestion } from '@/core/model/moderatorRecords';
import { Avatar, Flag, I18Text, Icon, Touch } from '@/ui';
import { COLOR } from '@/ui/theme';

interface SuggestedTeacherProps {
  mod: ModeratorSuggestion;
  /** Opens the profile. */
  onOpen: () => void;
}

export function SuggestedTeacher({ mod, onOpen }: SuggestedTeacherProps) {
  // The rating is shown with one decimal: 4.86 from 120 votes reads "4.9 (120)".
  const { moderator_info: info, rating_score, vote_count } = mod;
  return (
    <View>
      <Touch role="button" onPress={onOpen} style={styles.teacher}>
        <Avatar uri={info.avatar} size={80} />
        <View style={styles.line}>
          <I18Text text={info.name} size="xs" weight="medium" numberOfLines={1} style={styles.name} />
          <Flag country={info.country} size={14} />
        </View>
        <View style={styles.line}>
          <Icon icon="starempty" size={14} />
          <I18Text text={`${rating_score.toFixed(1)} (${vote_count})`} size="xs" color={COLOR.gray[700]} />
        </View>
      </Touch>
      <DailyFavouriteModButton modID={info.id} style={styles.heart} />
    </View>
  );
}

/**
 * The heart is out of the flow and drawn over the column, so it takes no room from the texts. Only
 * the name may shrink, which cuts a long name and keeps the flag in sight.
 */
const styles = StyleSheet.create({
  teacher: { alignItems: 'center', gap: 4, borderRadius: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  name: { flexShrink: 1 },
  heart: { position: 'absolute', top: 52, end: 16, backgroundColor: COLOR.white },
});
