import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DailyFavouriteModButton } from '@/booking';
import type { ClassHistoryRecord } from '@/core/model/afterLessonRecords';
import { toImageURI } from '@/core/toImageURI';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { Avatar, I18Text, PillButton } from '@/ui';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';

import { HistoryRow } from './HistoryRow';
import { HomeworkLine } from './HomeworkLine';
import { TicketBadge } from './TicketBadge';

export const PICTURE = 100;

/** A lesson that the learner took part in. */
export const TopicRoomItem = memo(function TopicRoomItem({ item }: { item: ClassHistoryRecord }) {
  const { t } = useTranslation();
  const isZoomed = useIsZoomed();
  const { id, moderator_id, moderator_name, ticket_count, quiz_info } = item;
  const teacher = moderator_name !== '' && (
    <View style={styles.line}>
      {!isZoomed && <Avatar uri={item.moderator_avatar} size={24} />}
      <I18Text text={moderator_name} numberOfLines={isZoomed ? 2 : 1} style={styles.name} />
      <DailyFavouriteModButton modID={moderator_id} style={styles.heart} />
    </View>
  );
  return (
    <HistoryRow
      picture={toImageURI(item.topic_thumb, 256)}
      size={PICTURE}
      title={item.topic_title}
      teacher={teacher}
      start_at={item.joined_at}
      end_at={item.left_at}
    >
      {(item.allowed_to_listen || ticket_count > 0) && (
        <View style={[styles.line, styles.actions]}>
          {item.allowed_to_listen && (
            <PillButton
              tx="classHistory.listen"
              look="filledBlue"
              onPress={() => $router.push('RoomHistoryScreen', { historyId: id })}
            />
          )}
          {/* A minus before the plural, also before a single one. */}
          {ticket_count > 0 && <TicketBadge text={`-${t('book.lesson_other', { count: ticket_count })}`} />}
        </View>
      )}
      {quiz_info && <HomeworkLine quiz={quiz_info} roomId={item.room_id} />}
    </HistoryRow>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  actions: { flexWrap: 'wrap', marginTop: 4 },
  name: { flexShrink: 1 },
  /** The line is no higher than the teacher's picture. */
  heart: { marginVertical: -4 },
});
