import { RoomClosedReasonCode } from '@/core/model/enums';
import type { Language, TranslationKey } from '@/i18n';

import type { RoomEndInfo } from './roomEndInfo';

interface EndWords {
  title: { tx: TranslationKey } | { text: string };
  description?: TranslationKey;
}

/** What the learner reads when the lesson is over. The service's own words come in Vietnamese and English only. */
export function endWords(
  { reason, reasonCode }: Pick<RoomEndInfo, 'reason' | 'reasonCode'>,
  language: Language,
): EndWords {
  const ended = { tx: 'common.roomEndedTitle' } as const;
  const said = reason?.[language === 'vi' ? 'vi' : 'en'];
  switch (reasonCode) {
    case RoomClosedReasonCode.NO_ASSIGN_MOD:
      return { title: said ? { text: said } : ended };
    case RoomClosedReasonCode.PENDING_TIME_UP:
      return { title: reason ? { tx: 'common.findModNotFoundTitle' } : ended, description: 'common.pendingTimeUpDes' };
    case RoomClosedReasonCode.MOD_OUT:
      return { title: ended, description: 'common.modOutDes' };
    case 'elsewhere':
      return { title: { tx: 'roomTalk.roomOnOtherDevice' } };
    default:
      return { title: ended, description: 'common.roomEndedDes' };
  }
}
