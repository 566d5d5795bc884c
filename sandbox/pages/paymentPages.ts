import { PaymentStatus } from '../../src/core/model/enums.ts';
import type { Learner, Purchase } from '../world/learner.ts';
import { isGlobal } from '../world/newLearner.ts';
import { isWaiting, settle, shown } from '../world/purchases.ts';
import type { World } from '../world/world.ts';
import { layout, notice, safe } from './layout.ts';

function purchaseIn(world: World, query: URLSearchParams): { learner: Learner; purchase: Purchase } | undefined {
  for (const learner of world.accounts.learners.values()) {
    const purchase = learner.purchases.find(({ id }) => String(id) === query.get('purchase'));
    if (purchase && purchase.key === query.get('key')) return { learner, purchase };
  }
  return undefined;
}

const money = (amount: number, currency: string) =>
  new Intl.NumberFormat('en', { style: 'currency', currency }).format(amount);

export function payment(world: World, query: URLSearchParams): string {
  const found = purchaseIn(world, query);
  if (!found) return notice('Payment', 'This payment does not exist.');
  const { status, package_info, amount, currency, initial_price, payment_info, code } = shown(found.purchase);
  if (status !== PaymentStatus.WAITING_PAYMENT)
    return notice('Payment', 'This payment is finished. You can go back to the app.');
  // The app shows learners from abroad their prices in dollars.
  const price = isGlobal(found.learner) ? money(initial_price.price, 'USD') : money(amount, currency);
  const link = (outcome: string) =>
    safe(`/pages/payment/pay?purchase=${found.purchase.id}&key=${found.purchase.key}&outcome=${outcome}`);
  return layout(
    'Payment',
    `<h1>Pay for your course</h1>
<p>This is a practice payment. No money moves.</p>
<div class="card"><div class="row"><span>${safe(package_info.name)}</span><span>${safe(code)}</span></div>
<div class="price">${safe(price)}</div>
<div class="row"><span>${safe(payment_info.name)}</span></div></div>
<a class="button" href="${link('paid')}">Pay now</a>
<a class="button quiet" href="${link('refused')}">Let the payment fail</a>`,
  );
}

/** Gives the address that follows; the app knows the outcome by the words "result" and "error" in it. */
export function pay(world: World, query: URLSearchParams): string {
  const found = purchaseIn(world, query);
  const paid = query.get('outcome') === 'paid';
  if (!found) return '/pages/payment';
  const status = paid ? PaymentStatus.SUCCESS : PaymentStatus.FAILURE;
  if (isWaiting(found.purchase)) settle(world, found.learner, found.purchase, status);
  return paid ? '/pages/payment/result' : '/pages/payment/error';
}
