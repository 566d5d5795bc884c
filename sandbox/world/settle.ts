import { PaymentStatus, PurchasedNextAction, TutorialFlow } from '../../src/core/model/enums.ts';
import { Refusal } from '../http/refusal.ts';
import { topicById } from '../library/library.ts';
import type { Topic } from '../library/library.ts';
import { infoOf, planById } from '../library/plans.ts';
import { book } from './bookings.ts';
import type { Learner, Purchase } from './learner.ts';
import { notify } from './notify.ts';
import { currencyOf } from './prices.ts';
import { isWaiting } from './purchases.ts';
import { DAY_SECONDS } from './spans.ts';
import { blocksChanged, seconds } from './world.ts';
import type { World } from './world.ts';

const MONTH_SECONDS = 30 * DAY_SECONDS;
const CONFIRMED_AFTER_MS = 3000;

const AFTER_PURCHASE: Record<number, TutorialFlow> = {
  [TutorialFlow.TRIAL_GLOBAL]: TutorialFlow.MAIN_GLOBAL,
  [TutorialFlow.GETTING_STARTED_GLOBAL]: TutorialFlow.MAIN_GLOBAL,
  [TutorialFlow.TRIAL_VIETNAM]: TutorialFlow.MAIN_VIETNAM,
  [TutorialFlow.GETTING_STARTED_VN]: TutorialFlow.MAIN_VIETNAM,
};

/** Adds the sessions of a package that was paid for or given. */
export function grant(world: World, learner: Learner, planId: number): void {
  const plan = planById(planId);
  if (!plan) return;
  learner.packages.unshift({
    id: world.newId(),
    info: infoOf(plan, currencyOf(learner)),
    native: plan.native,
    remaining: plan.sessions,
    expiresAt: seconds() + plan.months * MONTH_SECONDS,
  });
}

/** The time may be gone by now: then the learner keeps the session and books another one. */
function bookTrial(world: World, learner: Learner, topic: Topic, trial: NonNullable<Purchase['trial']>): void {
  try {
    book(world, learner, { topic, teacherId: trial.moderatorId, startAt: trial.startAt });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
  }
}

/** Who has paid outside the app may be anywhere in it, or elsewhere, when the money comes. */
function tellPaid(world: World, learner: Learner, { id, next, package_info }: Purchase): void {
  if (next === PurchasedNextAction.FOLLOW_PAYMENT_URL) return;
  notify(world, learner, {
    bold: 'Your payment has arrived.',
    text: `${package_info.name}: the sessions are in your account.`,
    image: '',
    url: `tavo://payment/histories/${id}`,
  });
}

/** Gives a purchase another status, with what follows from it. What was paid for once stays so. */
export function settle(world: World, learner: Learner, purchase: Purchase, status: PaymentStatus): void {
  if (purchase.status === PaymentStatus.SUCCESS) return;
  purchase.status = status;
  purchase.isSent = false;
  if (status === PaymentStatus.SUCCESS) {
    grant(world, learner, purchase.planId);
    const { record } = learner;
    record.paid_session_count += purchase.package_info.session_amount;
    const topic = purchase.trial && topicById(purchase.trial.topicId);
    if (purchase.trial && topic) bookTrial(world, learner, topic, purchase.trial);
    // A single session is no course yet.
    const isCourse = !planById(purchase.planId)?.isTrial;
    if (isCourse) record.tutorial_flow = AFTER_PURCHASE[record.tutorial_flow] ?? record.tutorial_flow;
    tellPaid(world, learner, purchase);
  }
  blocksChanged(world, learner.record.id);
}

/** The money has left the learner, and the bank confirms it in a moment. */
export function settleLater(world: World, learner: Learner, purchase: Purchase): void {
  purchase.isSent = true;
  setTimeout(() => {
    if (purchase.isSent && isWaiting(purchase)) settle(world, learner, purchase, PaymentStatus.SUCCESS);
  }, CONFIRMED_AFTER_MS).unref();
}
