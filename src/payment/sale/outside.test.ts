import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test, vi } from 'vitest';

import { usePricingContext } from '../global/pricing/usePricingContext';
import { usePaymentContext } from '../vietnam/packages/usePaymentContext';

/** What a component gets that stands in no shop. */
function outside<Shop>(useShop: () => Shop): Shop {
  const seen: Shop[] = [];
  renderToStaticMarkup(createElement(() => void seen.push(useShop())));
  return seen[0]!;
}

test('outside of both shops nothing is on sale or chosen, and no coupon is asked for', async () => {
  const fetched = vi.spyOn(globalThis, 'fetch');
  const [pricing, packages] = [outside(usePricingContext), outside(usePaymentContext)];
  for (const { allPackages, onCheckCoupon } of [pricing, packages]) {
    expect(allPackages).toEqual({ native: [], nonNative: [] });
    expect(await onCheckCoupon('TAVO20')).toBeUndefined();
  }
  expect(fetched).not.toHaveBeenCalled();
  expect(pricing.renderViews).toEqual([]);
  expect([pricing.time, pricing.teacher]).toEqual([undefined, undefined]);
});
