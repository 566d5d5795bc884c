import { PaymentStatus } from '../src/core/model/enums.ts';
import { named } from './controls.ts';
import type { Call } from './http/call.ts';
import { invalid } from './http/refusal.ts';
import type { Routes } from './http/routes.ts';
import { POPULAR_PLAN_ID } from './library/plans.ts';
import { isGettingStarted } from './views/topicButtons.ts';
import { notify } from './world/notify.ts';
import { isWaiting, payWithin, shown } from './world/purchases.ts';
import { settle } from './world/settle.ts';
import { changeTrial, TRIAL_STATES } from './world/trialPlans.ts';
import { blocksChanged } from './world/world.ts';

function changeVoucher(call: Call) {
  const learner = named(call);
  const voucher = call.body.voucher as { code?: unknown; value?: unknown } | null;
  if (voucher && (typeof voucher.code !== 'string' || typeof voucher.value !== 'number'))
    throw invalid('"voucher" must be {"code": text, "value": number} or null.');
  learner.voucher = voucher ? { code: String(voucher.code), value: Number(voucher.value) } : undefined;
  // Under "Get started" it has a card of its own.
  if (learner.voucher && !isGettingStarted(learner)) {
    const { code } = learner.voucher;
    notify(call.world, learner, {
      bold: `A voucher for you: ${code}.`,
      text: 'It makes your next course cheaper.',
      image: '',
      url: `tavo://payment/checkout?voucher_code=${code}&package_id=${POPULAR_PLAN_ID}`,
    });
  }
  blocksChanged(call.world, learner.record.id);
}

/** What the team would do by phone: the state of the held trial lesson, and a voucher. */
function trial(call: Call) {
  const learner = named(call);
  const status = call.maybeWhole('status');
  if (status !== undefined) {
    if (!learner.trialPlan) throw invalid('This learner holds no trial lesson.');
    if (!TRIAL_STATES.includes(status)) throw invalid(`"status" must be one of ${TRIAL_STATES.join(', ')}.`);
    changeTrial(call.world, learner, learner.trialPlan, status);
  }
  if ('voucher' in call.body) changeVoucher(call);
  return { trial: learner.trialPlan?.info, voucher: learner.voucher };
}

/** What happens to a purchase outside the app, the newest unless `id` names one: money arrives, or time passes. */
function purchase(call: Call) {
  const { world } = call;
  const learner = named(call);
  const wanted = call.maybeWhole('id') ?? learner.purchases[0]?.id;
  const found = learner.purchases.find(({ id }) => id === wanted);
  if (!found) throw invalid('This learner has no such purchase.');
  const status = call.maybeWhole('status');
  const left = call.maybeWhole('expires_in');
  if (status !== undefined) {
    const known = Object.values(PaymentStatus).find((item) => item === status);
    if (!known) throw invalid('"status" must be a payment status from 1 to 5.');
    const { SUCCESS, WAITING_PAYMENT } = PaymentStatus;
    if (found.status === SUCCESS && known !== SUCCESS) throw invalid('This purchase is paid, and stays so.');
    settle(world, learner, found, known);
    // Whoever may pay again has the time for it.
    if (known === WAITING_PAYMENT && !isWaiting(found)) payWithin(world, learner, found);
  }
  if (left !== undefined) payWithin(world, learner, found, left);
  return shown(found);
}

/** Who sends the one-time codes from now on. */
function codes({ world, body }: Call) {
  if (body.by !== 'firebase' && body.by !== 'service') throw invalid('"by" must be "firebase" or "service".');
  world.accounts.codesBy = body.by;
}

/** The world around a newcomer's first lesson. */
export const trialControls: Routes = {
  'POST /sandbox/trial': trial,
  'POST /sandbox/purchase': purchase,
  'POST /sandbox/codes': codes,
};
