import type { Id } from '@/core/model/Id';
import { $router } from '@/shell/router';

import type { PopupOperations } from '../popups/types';

/** Goes from a popup to the page of a level rating; the next popup waits until the learner is back. */
export function openRating({ hidePopup }: Pick<PopupOperations, 'hidePopup'>, historyId: Id): void {
  hidePopup(false);
  $router.push('RateInfoScreen', { historyId: String(historyId) });
}
