import { format } from 'date-fns/format';
import { isPast } from 'date-fns/isPast';
import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';
import { subMinutes } from 'date-fns/subMinutes';

import { RegistrationTopicStatus } from '@/core/model/enums';
import type { RegisteredTopic, TopicActionButton } from '@/core/model/topicRecords';
import { $t } from '@/i18n';

const REFUND_UNTIL_MINUTES = 30;

const { ARRANGED, CALLING, JOINED_ROOM, MOD_CONFIRMED } = RegistrationTopicStatus;
const CONFIRMED: readonly RegistrationTopicStatus[] = [ARRANGED, CALLING, JOINED_ROOM, MOD_CONFIRMED];

/** Else the teacher has still to agree. */
export const isConfirmed = ({ status }: Pick<RegisteredTopic, 'status'>): boolean => CONFIRMED.includes(status);

/** There when the lesson can be joined. */
export const joinButtonOf = ({ buttons }: Partial<Pick<RegisteredTopic, 'buttons'>>): TopicActionButton | undefined =>
  buttons?.find(({ action }) => action === 'accept_calling');

/** Until when a cancelled lesson costs nothing: "23:40, Today", from Unix seconds. Nothing once it is too late. */
export function refundDeadline(start_at: number): string | undefined {
  const deadline = subMinutes(start_at * 1000, REFUND_UNTIL_MINUTES);
  if (isPast(deadline)) return undefined;
  if (isToday(deadline)) return `${format(deadline, 'HH:mm')}, ${$t('common.today')}`;
  if (isTomorrow(deadline)) return `${format(deadline, 'HH:mm')}, ${$t('common.tomorrow')}`;
  return format(deadline, 'HH:mm, dd MMM');
}
