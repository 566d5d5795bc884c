import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BookingHistoryRecord } from '@/core/model/afterLessonRecords';
import { type TranslationKey, useTranslation } from '@/i18n';
import { I18Text, Icon } from '@/ui';
import { COLOR } from '@/ui/theme';

import { HistoryRow } from './HistoryRow';
import { TicketBadge } from './TicketBadge';

export const PICTURE = 80;

/** By `history_status`; every other booking has ended in a lesson. */
const OUTCOMES: Partial<Record<number, TranslationKey>> = {
  1: 'classHistory.status.waitingToJoin',
  2: 'classHistory.status.bookingCanceled',
  3: 'classHistory.status.notJoined',
  4: 'classHistory.status.noTeacher',
};

/** A booking and its outcome. */
export const BookingHistoryItem = memo(function BookingHistoryItem({ item }: { item: BookingHistoryRecord }) {
  const { t } = useTranslation();
  const { title, square_image, start_at, end_at, history_status, ticket_count } = item;
  return (
    <HistoryRow picture={square_image} size={PICTURE} title={title} start_at={start_at} end_at={end_at}>
      <View style={styles.outcome}>
        <View style={styles.text}>
          <Icon icon="info" size={20} color={COLOR.gray[700]} />
          <I18Text
            tx={OUTCOMES[history_status] ?? 'classHistory.status.studied'}
            size="xs"
            color={COLOR.gray[700]}
            style={styles.words}
          />
        </View>
        {ticket_count === -1 && <TicketBadge text={t('book.lesson', { count: ticket_count })} />}
      </View>
    </HistoryRow>
  );
});

const styles = StyleSheet.create({
  outcome: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  /** The badge stands beside it as long as there is room for a long word. */
  text: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 100,
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  words: { flexShrink: 1 },
});
