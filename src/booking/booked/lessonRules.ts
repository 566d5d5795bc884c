import { format } from 'date-fns/format';

import { clockText } from '@/core/dates/clockText';
import { isToday, isTomorrow } from '@/core/dates/today';
import { serviceClock } from '@/core/http';
import { RegistrationTopicStatus } from '@/core/model/enums';
import type { RegisteredTopic, TopicActionButton } from '@/core/model/topicRecords';
import { $t } from '@/i18n';

const REFUND_UNTIL_SECONDS = 30 * 60;

const { ARRANGED, CALLING, JOINED_ROOM, MOD_CONFIRMED } = RegistrationTopicStatus;
const CONFIRMED: readonly RegistrationTopicStatus[] = [ARRANGED, CALLING, JOINED_ROOM, MOD_CONFIRMED];

/** Else the teacher has still to agree. */
export const isConfirmed = ({ status }: Pick<RegisteredTopic, 'status'>): boolean => CONFIRMED.includes(status);

/** There when the lesson can be joined. */
export const joinButtonOf = ({ buttons }: Partial<Pick<RegisteredTopic, 'buttons'>>): TopicActionButton | undefined =>
  buttons?.find(({ action }) => action === 'accept_calling');

/** Until when a cancelled lesson costs nothing: "23:40, Today", from Unix seconds. Nothing once it is too late. */
export function refundDeadline(start_at: number): string | undefined {
  const deadline = (start_at - REFUND_UNTIL_SECONDS) * 1000;
  if (deadline < serviceClock.now()) return undefined;
  if (isToday(deadline)) return `${clockText(deadline)}, ${$t('common.today')}`;
  if (isTomorrow(deadline)) return `${clockText(deadline)}, ${$t('common.tomorrow')}`;
  return `${clockText(deadline)}, ${format(deadline, 'dd MMM')}`;
}
