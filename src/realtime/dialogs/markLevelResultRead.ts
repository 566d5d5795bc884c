import { api } from '@/core/api';
import type { UserPopup } from '@/core/model/afterLessonRecords';

/** The learner has seen the new level and its popup. If the service misses it, the popup comes again some day. */
export function markLevelResultRead(popup: UserPopup): void {
  api.popup.readPopupLevelUpdate().catch(() => undefined);
  api.popup.readPopUp(popup.id || popup.popup_id || '').catch(() => undefined);
}
