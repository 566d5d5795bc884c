import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { dateFormat } from '@/core/dates/labels';
import type { LevelRating } from '@/core/model/afterLessonRecords';
import { useAppLevel } from '@/core/store/accessors';
import { $router } from '@/shell/router';
import { Avatar, I18Text, Icon, PictureRow } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { COLOR, INK } from '@/ui/theme';

export const PICTURE = 72;

/** One rating; the row opens its page. */
export const HistoryRatingItem = memo(function HistoryRatingItem({ item }: { item: LevelRating }) {
  const { id, moderator_avatar, moderator_name, level, average_score, created_at } = item;
  const levelName = useAppLevel(level)?.name ?? '';
  return (
    <PictureRow
      picture={<Avatar uri={moderator_avatar} size={useIsZoomed() ? PICTURE / 2 : PICTURE} />}
      end={<Icon icon="chevronright" size={20} color={INK.gray} />}
      onPress={() => $router.push('RattingHistoryScreen', { id })}
    >
      <I18Text tx="profile.rating.rate_by_mod_name" txOptions={{ name: moderator_name }} />
      <I18Text>
        <I18Text tx="profile.rating.rate_history_level" weight="bold" /> {levelName}
      </I18Text>
      <View style={styles.score}>
        <I18Text>
          <I18Text tx="profile.rating.rate_history_score_average" weight="bold" /> {average_score}/5
        </I18Text>
        <Icon icon="starfull" size={18} />
      </View>
      <I18Text text={dateFormat(created_at * 1000, 'HH:mm - dd/MM/yyyy')} size="xs" color={COLOR.gray[700]} />
    </PictureRow>
  );
});

const styles = StyleSheet.create({
  score: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
