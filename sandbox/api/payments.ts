import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { PackageInfo, PackageInventory, PackageStats } from '../../src/core/model/records.ts';
import type { Call } from '../http/call.ts';
import { paged } from '../http/paged.ts';
import { invalid, notFound } from '../http/refusal.ts';
import { said } from '../http/reply.ts';
import type { Routes } from '../http/routes.ts';
import { inLanguage } from '../library/plans.ts';
import { moneyText } from '../views/moneyText.ts';
import { asSeconds } from '../world/bookings.ts';
import type { Learner } from '../world/learner.ts';
import { groupsFor, methodsFor, preview, promotionOf } from '../world/prices.ts';
import { buy, shown } from '../world/purchases.ts';
import { seconds } from '../world/world.ts';
import { findTeacher } from './teachers.ts';
import { findTopic } from './topics.ts';

const usable = ({ packages }: Learner) => packages.filter(({ expiresAt }) => expiresAt > seconds());

function stats(learner: Learner): PackageStats {
  const sum = (native?: boolean) =>
    usable(learner)
      .filter((item) => native === undefined || item.native === native)
      .reduce((total, { remaining }) => total + remaining, 0);
  return {
    total_session_count: learner.packages.reduce((total, { info }) => total + info.session_amount, 0),
    remaining_session_count: sum(),
    talking_non_native_remaining_session_count: sum(false),
    talking_native_remaining_session_count: sum(true),
  };
}

const inventories = ({ me, language }: Call): PackageInventory[] =>
  usable(me).map(({ id, info, remaining, expiresAt }) => ({
    id,
    expired_at: expiresAt,
    remaining_session: remaining,
    package: inLanguage(info, language),
  }));

/** What somebody buys or has bought, with its package in the learner's words. */
const told = <Item extends { package_info: PackageInfo }>({ language }: Call, item: Item): Item => ({
  ...item,
  package_info: inLanguage(item.package_info, language),
});

const purchases = (call: Call) => call.me.purchases.map((purchase) => told(call, shown(purchase)));

const orderOf = (call: Call) => ({
  planId: call.whole('package_id'),
  method: call.whole('payment_method'),
  voucher: call.note('voucher_code'),
  nonce: call.note('nonce'),
});

/** Buys the trial package together with the lesson that it is for. */
function purchasePlan(call: Call) {
  const info = call.body.topic_registration_info;
  if (typeof info !== 'object' || info === null) throw invalid('Please choose a lesson first.');
  const lesson = info as Record<string, unknown>;
  const trial = {
    topicId: findTopic(Number(lesson.topic_id)).id,
    moderatorId: findTeacher(Number(lesson.moderator_id)).id,
    startAt: asSeconds(Number(lesson.start_time)),
  };
  return told(call, buy(call.world, call.me, { ...orderOf(call), trial }));
}

function bought(call: Call) {
  const found = call.me.purchases.find(({ id }) => id === call.id());
  if (!found) throw notFound('This purchase does not exist.', ERROR_CODE.PAYMENT_PURCHASE_NOT_FOUND);
  return told(call, shown(found));
}

export const paymentRoutes: Routes = {
  'GET /v1.2/payment/package-inventories/stats': ({ me }) => stats(me),
  'GET /v1.1/payment/package-inventories/available': (call) => inventories(call).slice(0, 15),
  'GET /v1.2/payment/subscription-packages': ({ me, language }) => groupsFor(me, language),
  'GET /v1.2/payment/payment-methods': ({ me }) => methodsFor(me).map(({ info }) => info),
  'GET /v1.2/payment/preview-purchase': (call) =>
    told(call, preview(call.me, call.id('package_id'), call.query.voucher_code ?? '')),
  'POST /v1.2/payment/validate-voucher': (call) => {
    const { amount, currency } = promotionOf(call.me, call.whole('package_id'), call.text('voucher_code'));
    return said(`You save ${moneyText(amount, currency)}.`);
  },
  'POST /v1.2/payment/purchase': (call) => told(call, buy(call.world, call.me, orderOf(call))),
  'POST /v1.2/payment/purchase-plan': purchasePlan,
  'GET /v1.2/payment/purchased-packages': (call) =>
    purchases(call).filter(({ status }) => !call.query.status || String(status) === call.query.status),
  'GET /v1.1/payment/purchased-packages': (call) => paged(call, purchases(call), 20, ({ id }) => id),
  'GET /v1.2/payment/purchased-packages/:id': bought,
};
