import { describe, expect, it } from 'vitest';

import type {
  ConfigurationItem,
  InboxNotification,
  PackageInventory,
  PackageStats,
  PaymentMethodInfo,
  PreviewPurchased,
  PurchasedPackage,
  PurchaseReply,
  SubscriptionPackageGroup,
  UIBlock,
  UserRecord,
} from '../src/core/model/records.ts';
import type { Whole } from './library/Whole.ts';
import { app } from './testService.ts';

const MINH = '0900000004';
const HOA = '0900000006';
const BELLA = 'bella@tavo.example';
const EMMA = 'emma@tavo.example';

const packages = async () =>
  (await app.get<Whole<SubscriptionPackageGroup>[]>('/v1.2/payment/subscription-packages')).data.flatMap(
    ({ base_sessions }) => base_sessions.flatMap((part) => part.packages),
  );
const preview = (id: number, voucher = '') =>
  app.get<Whole<PreviewPurchased>>(`/v1.2/payment/preview-purchase?package_id=${id}&voucher_code=${voucher}`);
const order = (body: object) => app.post<PurchaseReply>('/v1.2/payment/purchase', body);
const purchase = async (id: number) => (await app.get<PurchasedPackage>(`/v1.2/payment/purchased-packages/${id}`)).data;
const stats = async () => (await app.get<PackageStats>('/v1.2/payment/package-inventories/stats')).data;

/** Presses a button of a payment page: the address and the title of the page that follows. */
async function press(page: string, outcome: string): Promise<[address: string, title: string | undefined]> {
  const url = page.replace('/payment?', `/payment/pay?outcome=${outcome}&`);
  const reply = await fetch(url, { method: 'POST' });
  return [new URL(reply.url).pathname, /<h1>(?:<img[^>]*>)?([^<]*)/.exec(await reply.text())?.[1]];
}

it.each([
  [MINH, 'VND'],
  [HOA, 'VND'],
  [BELLA, 'USD'],
  [EMMA, 'USD'],
])('%s pays in %s, and every price fits the others', async (learner, currency) => {
  await app.signIn(learner);
  const offered = await packages();
  expect(offered.length).toBeGreaterThan(5);
  for (const { id, price, session_price, session_amount, discount, initial_price, ...item } of offered) {
    expect([item.currency, initial_price.price]).toEqual([currency, price]);
    expect(session_price * session_amount).toBeCloseTo(price);
    expect(initial_price.original_price * (1 - discount / 100)).toBeCloseTo(price);
    expect(`${price} ${session_price} ${initial_price.original_price}`).not.toMatch(/\.\d{3}/);
    const { package_info, total_price } = (await preview(id)).data;
    expect([package_info.currency, package_info.price, total_price]).toEqual([currency, price, price]);
  }
  const { data: owned } = await app.get<PackageInventory[]>('/v1.1/payment/package-inventories/available');
  for (const item of owned) expect(item.package.currency).toBe(currency);
});

it('what is sold, owned, bought and given for friends is told in the learner’s language', async () => {
  await app.signIn(MINH);
  const ask = async <T>(path: string) => (await app.send<T>('GET', path, undefined, 'th')).data;
  const groups = await ask<SubscriptionPackageGroup[]>('/v1.2/payment/subscription-packages');
  const offered = groups.flatMap(({ base_sessions }) => base_sessions.flatMap((part) => part.packages));
  const bought = await ask<PurchasedPackage[]>('/v1.2/payment/purchased-packages');
  const owned = await ask<PackageInventory[]>('/v1.1/payment/package-inventories/available');
  const asked = await ask<PreviewPurchased>('/v1.2/payment/preview-purchase?package_id=13');
  const policies = (await ask<ConfigurationItem[]>('/v1.2/configurations')).filter(({ key }) =>
    key.includes('REFERRAL'),
  );
  const texts = [
    ...groups.flatMap(({ name, description }) => [name, description]),
    ...offered.flatMap(({ name, base_time, tags }) => [name, base_time, ...tags.map((tag) => tag.name)]),
    ...[asked.package_info, ...owned.map((item) => item.package), ...bought.map((item) => item.package_info)].flatMap(
      ({ name, gift_packages }) => [name, ...gift_packages.map((gift) => gift.name)],
    ),
    ...policies.flatMap(({ value }) =>
      (JSON.parse(value) as Record<string, string>[]).flatMap((reward) => Object.values(reward)),
    ),
  ];
  expect(owned.length * bought.length * policies.length).toBeGreaterThan(0);
  expect(texts.filter((text) => !/\p{Script=Thai}/u.test(text))).toEqual([]);
});

it('ribbons can be read', async () => {
  const light = (colour: string) => {
    const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
      const part = parseInt(colour.slice(at, at + 2), 16) / 255;
      return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
  };
  await app.signIn(EMMA);
  const abroad = await packages();
  await app.signIn(MINH);
  const tags = [...abroad, ...(await packages())].flatMap((item) => item.tags);
  expect(tags.map(({ name }) => name)).toContain('Trial Package');
  for (const { name, background_color, text_color } of tags) {
    const [dark = 0, bright = 0] = [light(background_color), light(text_color)].toSorted((a, b) => a - b);
    expect(bright / dark, name).toBeGreaterThan(4.5);
  }
});

it.each([
  [MINH, 12, 'tavo20', 800_000],
  [BELLA, 12, 'TAVO20', 20],
  [MINH, 13, 'HalfYear', 2_025_000],
  [MINH, 12, 'HALFYEAR', 'only for the course "6 months, 90 sessions" with Filipino'],
  [MINH, 12, 'NOTHING', 'does not exist'],
  [MINH, 12, 'SUMMER', 'expired'],
  [BELLA, 12, 'FIRST100', 'used up'],
  [EMMA, 31, 'WELCOME', 'not for a trial session'],
])('%s, package %i: the voucher %s counts, or is refused wherever it is sent', async (learner, id, code, expected) => {
  await app.signIn(learner);
  const check = await app.post('/v1.2/payment/validate-voucher', { package_id: id, voucher_code: code });
  const { payment_method } = (await app.get<PaymentMethodInfo[]>('/v1.2/payment/payment-methods')).data[0]!;
  const sent = { package_id: id, payment_method, voucher_code: code };
  if (typeof expected === 'number') {
    const { price } = (await preview(id)).data.package_info;
    expect(check.message).toContain('You save');
    expect((await preview(id, code)).data.total_price).toBe(price - expected);
    expect((await order(sent)).data.amount).toBe(price - expected);
    return;
  }
  const refusal = { status: 400, message: expect.stringContaining(expected) };
  expect([check, await preview(id, code), await order(sent)]).toMatchObject([refusal, refusal, refusal]);
  const { data: times } = await app.get<number[]>('/v1.2/topic-registrations/booking-times?moderator_id=501');
  const topic_registration_info = { topic_id: 22, moderator_id: 501, start_time: times[2] };
  const withLesson = await app.post('/v1.2/payment/purchase-plan', { ...sent, topic_registration_info });
  expect(withLesson).toMatchObject(refusal);
});

it('the voucher that Topics offers is accepted for its package', async () => {
  await app.signIn(MINH);
  await app.post('/sandbox/learner', { learner: MINH, sessions_left: 0 });
  const { data: blocks } = await app.get<UIBlock[]>('/v1.2/configurations/ui-blocks?source=premium');
  const offer = blocks.find(({ type }) => type === 'voucher')?.user_voucher_config?.voucher_info;
  expect((await packages()).map(({ id }) => id)).toContain(offer?.package_id);
  const { data } = await preview(Number(offer?.package_id), offer?.code);
  expect(data.promotions).toMatchObject([{ code: offer?.code }]);
});

it('every way to pay leads on by its own road, and what is not offered is refused', async () => {
  await app.signIn(HOA);
  const { data: methods } = await app.get<PaymentMethodInfo[]>('/v1.2/payment/payment-methods');
  const ways = [];
  for (const { payment_method, status } of methods) {
    const { data, message } = await order({ package_id: 12, payment_method });
    ways.push(status === 1 ? data.next_action : message);
    if (status === 1) expect(Boolean(data.payment_url) || data.bank_info.length > 0).toBe(true);
  }
  expect(ways).toEqual([2, 3, 1, 1, 4, 'Please choose another payment method.']);
});

it('money that was sent outside the app is told where it leads to the purchase', async () => {
  await app.signIn(HOA);
  const { data } = await order({ package_id: 12, payment_method: 3 });
  await app.post('/sandbox/purchase', { learner: HOA, status: 3 });
  const [news] = (await app.get<InboxNotification[]>('/v1.1/user/notifications')).data;
  expect(news).toMatchObject({ url: `tavo://payment/histories/${data.id}`, read_at: null });
});

describe('the payment page', () => {
  const orderCourse = async (learner: string, payment_method: number) => {
    await app.signIn(learner);
    const { data } = await order({ package_id: 12, payment_method, nonce: '1' });
    return { ...data, status: async () => (await purchase(data.id)).status };
  };

  it('is paid once, and the sessions and the next path are there at once', async () => {
    const { id, payment_url, status } = await orderCourse(BELLA, 10);
    expect((await order({ package_id: 12, payment_method: 10, nonce: '1' })).data.id).toBe(id);
    expect((await order({ package_id: 12, payment_method: 10, nonce: '2' })).data.id).not.toBe(id);
    const before = await stats();
    expect(await press(payment_url, 'refused')).toEqual(['/pages/payment/error', 'Payment refused']);
    expect(await press(payment_url, 'none')).toEqual(['/pages/payment/result', 'Not paid yet']);
    expect(await status()).toBe(1);
    for (const _ of [1, 2]) expect(await press(payment_url, 'paid')).toEqual(['/pages/payment/result', 'Thank you!']);
    expect((await stats()).remaining_session_count).toBe((before.remaining_session_count ?? 0) + 40);
    expect((await app.get<UserRecord>('/v1.2/users/me')).data.tutorial_flow).toBe(3);
    expect(await (await fetch(payment_url)).text()).not.toContain('<form');
  });

  it('says that a payment is on its way until it is confirmed', async () => {
    const { payment_url, status } = await orderCourse(MINH, 4);
    expect(await press(payment_url, 'later')).toEqual(['/pages/payment/result', 'Almost there']);
    expect(await press(payment_url, 'paid')).toEqual(['/pages/payment/result', 'Almost there']);
    expect(await status()).toBe(1);
    await expect.poll(status, { timeout: 5000 }).toBe(3);
  });

  it('takes nothing after the time to pay', async () => {
    const { id, payment_url, status } = await orderCourse(MINH, 1);
    await app.post('/sandbox/purchase', { learner: MINH, id, expires_in: 0 });
    expect(await (await fetch(payment_url)).text()).toContain('Payment cancelled');
    expect(await press(payment_url, 'paid')).toEqual(['/pages/payment/result', 'Payment cancelled']);
    expect(await status()).toBe(5);
  });
});
