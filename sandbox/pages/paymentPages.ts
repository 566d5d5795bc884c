import { PaymentMethodType, PaymentStatus } from '../../src/core/model/enums.ts';
import { moneyText } from '../views/moneyText.ts';
import type { Learner, Purchase } from '../world/learner.ts';
import { isWaiting, shown } from '../world/purchases.ts';
import { settle, settleLater } from '../world/settle.ts';
import { seconds } from '../world/world.ts';
import type { World } from '../world/world.ts';
import { layout, notice, safe } from './layout.ts';

interface Found {
  learner: Learner;
  purchase: Purchase;
}

function purchaseIn(world: World, query: URLSearchParams): Found | undefined {
  for (const learner of world.accounts.learners.values()) {
    const purchase = learner.purchases.find(({ id }) => String(id) === query.get('purchase'));
    if (purchase && purchase.key === query.get('key')) return { learner, purchase };
  }
  return undefined;
}

const addressOf = (page: string, { id, key }: Purchase, more = '') =>
  safe(`/pages/payment${page}?purchase=${id}&key=${key}${more}`);

const STYLE = `<style>
button{font:inherit;border:0;width:100%;cursor:pointer}
button.button{font-weight:700}
h1 img{display:block;width:72px;height:72px;margin:0 auto 16px}
.news{text-align:center;margin-top:32px}
.row span:last-child{text-align:end}
.off{color:#276749}
.total{border-top:1px solid #e5e7eb;margin-top:8px;padding-top:12px}
:focus-visible{outline:3px solid #111827;outline-offset:2px}
</style>`;

/** The time may run out, or the money arrive, while somebody looks at the page. */
const SCRIPT = `<script>
setInterval(async () => {
  const reply = await fetch(location.href).catch(() => undefined);
  const page = reply?.ok && new DOMParser().parseFromString(await reply.text(), 'text/html');
  const title = page && page.querySelector('h1');
  if (title && title.textContent !== document.querySelector('h1').textContent)
    document.querySelector('main').replaceWith(page.querySelector('main'));
}, 1500);
</script>`;

/** What has become of a purchase: [picture, title, text]. */
function newsOf({ isSent, ...purchase }: Purchase): [string, string, string] {
  const { status, package_info } = shown({ ...purchase, isSent });
  if (isSent) return ['alerts/few', 'Almost there', 'Your payment is being confirmed. This takes a few seconds.'];
  if (status === PaymentStatus.SUCCESS) {
    const sessions = package_info.session_amount === 1 ? 'Your session is' : `Your ${package_info.session_amount} sessions are`;
    return ['stickers/well-done', 'Thank you!', `${sessions} ready.`];
  }
  if (status === PaymentStatus.WAITING_FULFILLMENT)
    return ['alerts/few', 'Thank you!', 'Your payment has arrived. Your sessions will be ready soon.'];
  if (status === PaymentStatus.CANCELED)
    return ['alerts/clock', 'Payment cancelled', 'The time to pay is over. In the app you can choose your course again.'];
  if (status === PaymentStatus.FAILURE)
    return ['stickers/sad', 'Payment failed', 'No money was taken. In the app you can choose your course again.'];
  return ['alerts/clock', 'Not paid yet', 'Your order waits for you in the app.'];
}

const news = ([picture, title, text]: [string, string, string], below = '') =>
  layout(
    'Payment',
    `${STYLE}<div class="news"><h1><img src="/images/${picture}.svg" alt="">${title}</h1><p>${text}</p>${below}</div>${SCRIPT}`,
  );

const unknown = () => notice('Payment', 'This payment does not exist.');

const CARDS: readonly number[] = [PaymentMethodType.VISA, PaymentMethodType.ATM, PaymentMethodType.STRIPE_CARD];

export function payment(world: World, query: URLSearchParams): string {
  const found = purchaseIn(world, query);
  if (!found) return unknown();
  const { purchase } = found;
  const { package_info, promotions, amount, currency, payment_info, code, expired_at } = shown(purchase);
  if (!isWaiting(purchase) || purchase.isSent)
    return news(newsOf(purchase), `<a class="button" href="${addressOf('/result', purchase)}">Back to the app</a>`);
  const way = (outcome: string, label: string, look = 'quiet') =>
    `<button class="button ${look}" formaction="${addressOf('/pay', purchase, `&outcome=${outcome}`)}">${label}</button>`;
  const row = (name: string, value: string, look = '') =>
    `<div class="row ${look}"><span>${safe(name)}</span><span>${safe(value)}</span></div>`;
  const isAtShop = payment_info.payment_method === PaymentMethodType.COD;
  const refuse = CARDS.includes(payment_info.payment_method) ? 'Refuse the card' : 'Refuse the payment';
  return layout(
    'Payment',
    `${STYLE}<h1>Pay for your lessons</h1>
<p>${isAtShop ? `Show the code ${safe(code)} at the counter.` : `Minutes left to pay: ${Math.ceil((expired_at - seconds()) / 60)}.`}</p>
<div class="card"><h2>${safe(package_info.name)}</h2>
${promotions.length > 0 ? row('Price', moneyText(package_info.price, currency)) : ''}
${promotions.map((item) => row(`Voucher ${item.code}`, moneyText(-item.amount, currency), 'off')).join('')}
${row('Payment method', payment_info.name)}
${row('Transaction code', code)}
<div class="row total"><span>Total</span><span class="price">${safe(moneyText(amount, currency))}</span></div></div>
<form method="post">${way('paid', 'Pay', '')}${way('later', 'Pay, confirmed later')}
${way('none', 'Leave without paying')}${way('refused', refuse)}</form>
<p>This is a practice payment. No money moves.</p>${SCRIPT}`,
  );
}

/** Gives the address that follows; the app knows the outcome by the words "result" and "error" in it. */
export function pay(world: World, query: URLSearchParams): string {
  const found = purchaseIn(world, query);
  if (!found) return '/pages/payment';
  const { learner, purchase } = found;
  const outcome = query.get('outcome');
  const canPay = isWaiting(purchase) && !purchase.isSent;
  if (canPay && outcome === 'paid') settle(world, learner, purchase, PaymentStatus.SUCCESS);
  if (canPay && outcome === 'later') settleLater(world, learner, purchase);
  const page = canPay && outcome === 'refused' ? '/error' : '/result';
  return `/pages/payment${page}?purchase=${purchase.id}&key=${purchase.key}`;
}

export function result(world: World, query: URLSearchParams): string {
  const found = purchaseIn(world, query);
  return found ? news(newsOf(found.purchase), '<p>You can close this page and go back to the app.</p>') : unknown();
}

/** Nothing is lost by a refusal: the purchase still waits to be paid. */
export function error(world: World, query: URLSearchParams): string {
  const found = purchaseIn(world, query);
  if (!found) return unknown();
  const { purchase } = found;
  if (!isWaiting(purchase)) return payment(world, query);
  return news(
    ['stickers/sad', 'Payment refused', 'No money was taken. You can try again, or go back and choose another way to pay.'],
    `<a class="button" href="${addressOf('', purchase)}">Try again</a>`,
  );
}
