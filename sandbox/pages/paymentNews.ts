/*
 * Supplies the look and the wording of the payment pages. A purchase is mapped to a picture, title
 * and text, and these are set into a page that fetches its own address every 1.5 seconds. When the
 * fetched heading differs from the one on display, the main part is exchanged, so the heading is
 * what makes a change visible.
 */
import { PaymentStatus } from '../../src/core/model/enums.ts';
import type { Purchase } from '../world/learner.ts';
import { shown } from '../world/purchases.ts';
import { layout } from './layout.ts';

/**
 * The picture is a path below "/images" without its ending: "alerts/clock" becomes
 * "/images/alerts/clock.svg".
 */
type News = [picture: string, title: string, text: string];

/** The same ground and buttons as in the app: whoever pays is still in the same shop. */
const STYLE = `<style>
body{background:#f7f2ef}
.button{background:#ff6d03;color:#111827}
.quiet{background:#fff;color:#9b461a}
button{font:inherit;border:0;width:100%;cursor:pointer}
button.button{font-weight:700}
h1 img{display:block;width:72px;height:72px;margin:0 auto 16px}
.news{text-align:center;margin-top:32px}
.news p{text-wrap:balance;margin-bottom:24px}
.practice{border-top:1px solid #dad4cd;margin:24px 0 0;padding-top:16px}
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

/** A page about one payment, which follows what becomes of it. */
export const paymentPage = (body: string): string => layout('Payment', STYLE + body + SCRIPT);

/**
 * The Record type demands an entry for each payment status, so a status added to the enum fails
 * the type check until it has its news.
 */
const NEWS: Record<PaymentStatus, News> = {
  [PaymentStatus.WAITING_PAYMENT]: ['alerts/clock', 'Not paid yet', 'Your order waits for you in the app.'],
  [PaymentStatus.WAITING_FULFILLMENT]: [
    'alerts/few',
    'Thank you!',
    'Your payment has arrived. Your sessions will be ready soon.',
  ],
  [PaymentStatus.SUCCESS]: ['stickers/well-done', 'Thank you!', 'Your lessons are ready.'],
  [PaymentStatus.FAILURE]: [
    'stickers/sad',
    'Payment failed',
    'No money was taken. In the app you can choose your course again.',
  ],
  [PaymentStatus.CANCELED]: [
    'alerts/clock',
    'Payment cancelled',
    "It can't be paid any more. In the app you can choose your course again.",
  ],
};
/**
 * No status stands behind this one; it is chosen by the purchase's `isSent` mark.
 */
const ON_ITS_WAY: News = ['alerts/few', 'Almost there', 'Your payment is being confirmed. This takes a few seconds.'];
/**
 * This depends on the attempt and not on the purchase, which is why it is exported for the error
 * page and has no place in the table above.
 */
export const REFUSED: News = [
  'stickers/sad',
  'Payment refused',
  'No money was taken. You can try again, or go back to the app.',
];

/**
 * The mark is tested first: a purchase that is sent but still has a waiting status must not be
 * told "Not paid yet".
 */
export const newsOf = (purchase: Purchase): News => (purchase.isSent ? ON_ITS_WAY : NEWS[shown(purchase).status]);

/**
 * Nothing is escaped here. Title and text come from the fixed news above, and `below` is markup
 * made by the caller; a text from elsewhere would have to go through `safe` first.
 */
export const newsPage = ([picture, title, text]: News, below: string): string =>
  paymentPage(
    `<div class="news"><h1><img src="/images/${picture}.svg" alt="">${title}</h1><p>${text}</p>${below}</div>`,
  );
