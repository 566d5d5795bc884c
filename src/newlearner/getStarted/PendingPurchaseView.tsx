import type { Id } from '@/core/model/Id';
import { I18Text } from '@/ui';

/** A trial lesson that waits to be paid for, and the time that is left. */
export const PendingPurchaseView = ({ purchaseId }: { purchaseId?: Id }) => (
  <I18Text text={`Under construction ${purchaseId}`} />
);
