import type { Id } from '@/core/model/Id';
import { $router } from '@/shell/router';

/** Whoever has paid goes on from the purchase back to the tabs, not to the shop. */
export function showResult(name: 'PricingResult' | 'PurchaseDetail', id: Id): void {
  $router.popToRoot();
  $router.push(name, { id, event: true });
}
