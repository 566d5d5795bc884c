/*
 * Plays the checkout for one purchase: a page to pay on, pages for the outcome, and the step that
 * carries out the choice. The purchase is found anew from the id and key in the address on each
 * request, so no state is kept between pages. The form posts to the pay step, which may settle the
 * purchase and answers with the address of the next page; the pages themselves change nothing.
 */
import { PaymentMethodType, PaymentStatus } from '../../src/core/model/enums.ts';
import { moneyText } from '../views/moneyText.ts';
import type { Learner, Purchase } from '../world/learner.ts';
import { isWaiting } from '../world/purchases.ts';
import { settle, settleLater } from '../world/settle.ts';
import { seconds } from '../world/world.ts';
import type { World } from '../world/world.ts';
import { notice, safe } from './layout.ts';
import { newsOf, newsPage, paymentPage, REFUSED } from './paymentNews.ts';

/**
 * Both id and key have to match. The id is compared as text because query values are strings, and
 * a missing one is null, which equals no id.
 */
function purchaseIn(world: World, query: URLSearchParams): { learner: Learner; purchase: Purchase } | undefined {
  for (const learner of world.accounts.learners.values()) {
    const purchase = learner.purchases.find(({ id }) => String(id) === query.get('purchase'));
    if (purchase && purchase.key === query.get('key')) return { learner, purchase };
  }
  return undefined;
}

/**
 * A purchase whose payment is on its way can still count as waiting, so both are asked; otherwise
 * it could be paid a second time.
 */
const canPay = (purchase: Purchase) => isWaiting(purchase) && !purchase.isSent;

/**
 * `page` is empty for the payment page itself or begins with a slash, as in "/pay". The result is
 * a plain address: put into HTML it needs `safe` for its "&", but in a redirect it must stay as it
 * is.
 */
const addressOf = (page: string, { id, key }: Purchase) => `/pages/payment${page}?purchase=${id}&key=${key}`;

const link = (page: string, purchase: Purchase, label: string) =>
  `<a class="button" href="${safe(addressOf(page, purchase))}">${label}</a>`;

const row = (name: string, value: string, look = '') =>
  `<div class="row ${look}"><span>${safe(name)}</span><span>${safe(value)}</span></div>`;

const CARDS: readonly number[] = [PaymentMethodType.VISA, PaymentMethodType.ATM, PaymentMethodType.STRIPE_CARD];

function payable(purchase: Purchase): string {
  const { package_info, promotions, amount, currency, payment_info, code, expired_at } = purchase;
  const { payment_method, name } = payment_info;
  // Rounded up, so 61 seconds show as 2 minutes and the last 20 seconds still as 1.
  const minutes = Math.ceil((expired_at - seconds()) / 60);
  const isAtShop = payment_method === PaymentMethodType.COD;
  const hint = isAtShop ? `Show the code ${code} at the counter.` : `Minutes left to pay: ${minutes}.`;
  const price = promotions.length > 0 ? row('Price', moneyText(package_info.price, currency)) : '';
  const vouchers = promotions.map((item) => row(`Voucher ${item.code}`, moneyText(-item.amount, currency), 'off'));
  // Each button brings its own address, so one form serves all outcomes. An empty `look` keeps the
  // main button's colour, because the default "quiet" steps in for undefined alone.
  const way = (outcome: string, label: string, look = 'quiet') => {
    const address = safe(`${addressOf('/pay', purchase)}&outcome=${outcome}`);
    return `<button class="button ${look}" formaction="${address}">${label}</button>`;
  };
  return paymentPage(`<h1>Pay for your lessons</h1>
<p>${safe(hint)}</p>
<div class="card"><h2>${safe(package_info.name)}</h2>
${price}${vouchers.join('')}${row('Payment method', name)}${row('Transaction code', code)}
<div class="row total"><span>Total</span><span class="price">${safe(moneyText(amount, currency))}</span></div></div>
<form method="post">${way('paid', 'Pay now', '')}
<p class="practice">This is a practice payment: no money moves. It can also end like this:</p>
${way('later', 'Pay, confirmed later')}
${way('none', 'Leave without paying')}
${way('refused', CARDS.includes(payment_method) ? 'Refuse the card' : 'Refuse the payment')}</form>`);
}

type ShowPage = (world: World, query: URLSearchParams) => string;

/**
 * Wraps a view of a purchase into a page function, so that the lookup and the notice for an
 * unknown purchase are the same for all three pages below.
 */
const about =
  (show: (purchase: Purchase) => string): ShowPage =>
  (world, query) => {
    const found = purchaseIn(world, query);
    return found ? show(found.purchase) : notice('Payment', 'This payment does not exist.');
  };

const closed = (purchase: Purchase) => newsPage(newsOf(purchase), link('/result', purchase, 'Back to the app'));

/**
 * As the page fetches itself again, an open payment form gives way to the news once the purchase
 * can no longer be paid.
 */
export const payment = about((purchase) => (canPay(purchase) ? payable(purchase) : closed(purchase)));

export const result = about((purchase) =>
  newsPage(newsOf(purchase), '<p>You can close this page and go back to the app.</p>'),
);

/** Nothing is lost by a refusal: the purchase still waits to be paid. */
export const error = about((purchase) =>
  canPay(purchase) ? newsPage(REFUSED, link('', purchase, 'Try again')) : closed(purchase),
);

/** Gives the address that follows; the app knows the outcome by the words "result" and "error" in it. */
export function pay(world: World, query: URLSearchParams): string {
  // Without a purchase the address carries no id, and the payment page then answers that the
  // payment does not exist.
  const found = purchaseIn(world, query);
  if (!found) return '/pages/payment';
  const { learner, purchase } = found;
  // A form sent twice, or too late, counts as "none": nothing is settled again and the result page
  // tells how things stand. A refusal settles nothing either, it merely leads to the error page.
  const outcome = canPay(purchase) ? query.get('outcome') : 'none';
  if (outcome === 'paid') settle(world, learner, purchase, PaymentStatus.SUCCESS);
  if (outcome === 'later') settleLater(world, learner, purchase);
  return addressOf(outcome === 'refused' ? '/error' : '/result', purchase);
}
