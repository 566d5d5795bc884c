/*
 * Works out what a learner can buy, with which methods, and for how much. Whether the learner is
 * global decides the currency, the payment methods and the offer; the offer decides the packages
 * on the list. A preview first checks the package, then the voucher, and takes the voucher's
 * amount off the price. Nothing is stored here, and what can't be sold is reported by throwing, so
 * callers get either a full answer or a refusal.
 */
import { TutorialFlow } from '../../src/core/model/enums.ts';
import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { PreviewPurchased, Promotion } from '../../src/core/model/records.ts';
import type { Language } from '../http/languageOf.ts';
import { notFound, Refusal } from '../http/refusal.ts';
import { packageGroups } from '../library/packages.ts';
import type { Offer } from '../library/packages.ts';
import { GLOBAL_METHODS, VIETNAMESE_METHODS } from '../library/paymentMethods.ts';
import { infoOf, planById, TRIAL_PLAN_ID } from '../library/plans.ts';
import type { Currency } from '../library/plans.ts';
import { VOUCHERS } from '../library/vouchers.ts';
import type { Whole } from '../library/Whole.ts';
import type { Learner } from './learner.ts';
import { isGlobal } from './newLearner.ts';

export const currencyOf = (learner: Learner): Currency => (isGlobal(learner) ? 'USD' : 'VND');

export const methodsFor = (learner: Learner) => (isGlobal(learner) ? GLOBAL_METHODS : VIETNAMESE_METHODS);

/**
 * The tutorial flow matters just for global learners: once it moves on from
 * GETTING_STARTED_GLOBAL, they see the ordinary list from abroad.
 */
function offerFor(learner: Learner): Offer {
  if (!isGlobal(learner)) return 'vietnam';
  return learner.record.tutorial_flow === TutorialFlow.GETTING_STARTED_GLOBAL ? 'newFromAbroad' : 'abroad';
}

export const groupsFor = (learner: Learner, language: Language) => packageGroups(offerFor(learner), language);

export const packagesFor = (learner: Learner, language: Language) =>
  groupsFor(learner, language).flatMap(({ base_sessions }) => base_sessions.flatMap(({ packages }) => packages));

/**
 * Throws for an unknown plan as well as for a known one outside the learner's offer, so an id sent
 * by the app can't reach a price of another offer. The language plays no part in the ids, hence
 * the fixed 'en'.
 */
export const packageInfo = (learner: Learner, planId: number) => {
  const plan = planById(planId);
  // The trial package is sold together with its lesson, whether it stands in the list or not.
  const isOnSale = planId === TRIAL_PLAN_ID || packagesFor(learner, 'en').some(({ id }) => id === planId);
  if (!plan || !isOnSale) {
    throw notFound('This package is not on sale any more.', ERROR_CODE.PAYMENT_PACKAGE_IS_NOT_FOUND);
  }
  return infoOf(plan, currencyOf(learner));
};

/** What a voucher takes off the price of a package, or the reason why it doesn't. */
export function promotionOf(learner: Learner, planId: number, typed: string): Whole<Promotion> {
  // Comes first, so a package that is not on sale is refused before the voucher is looked at.
  const { price, currency } = packageInfo(learner, planId);
  // Spaces around the code and small letters are forgiven, which means that the keys of VOUCHERS
  // have to be in capitals.
  const code = typed.trim().toUpperCase();
  const voucher = VOUCHERS[code];
  if (!voucher) {
    throw notFound('This voucher does not exist. Is the code spelt right?', ERROR_CODE.PAYMENT_VOUCHER_CODE_NOT_EXISTS);
  }
  // A voucher without a plan of its own takes the plan asked for, and so passes the comparison
  // below.
  const { value, planId: only = planId, end } = voucher;
  if (end === 'expired') throw new Refusal('This voucher has expired.', ERROR_CODE.PAYMENT_VOUCHER_CODE_HAS_EXPIRED);
  if (end) throw new Refusal('This voucher has been used up.', ERROR_CODE.PAYMENT_VOUCHER_CODE_OUT_OF_USE);
  if (only !== planId) {
    const plan = planById(only);
    // Native teachers give a course of the same name.
    const teachers = plan?.native ? 'native' : 'Filipino';
    const reason = `This voucher is only for the course "${plan?.name.en}" with ${teachers} teachers.`;
    throw new Refusal(reason, ERROR_CODE.PAYMENT_VOUCHER_CODE_NOT_VALID);
  }
  // Reached even by a voucher that names the trial plan, so no voucher lowers the price of a
  // trial.
  if (planId === TRIAL_PLAN_ID) {
    const reason = 'This voucher is for courses, not for a trial session.';
    throw new Refusal(reason, ERROR_CODE.PAYMENT_VOUCHER_CODE_NOT_VALID);
  }
  // In dollars the value is the amount itself; in the other currency it is a percentage, rounded
  // to a whole number: 10 on a price of 1005 gives 100.5, so 101.
  return { code, amount: currency === 'USD' ? value : Math.round((price * value) / 100), currency };
}

/**
 * A blank voucher means none and leaves the full price. Any other text has to be valid, or the
 * whole preview is refused.
 */
export function preview(learner: Learner, planId: number, voucher: string): Whole<PreviewPurchased> {
  const package_info = packageInfo(learner, planId);
  const promotions = voucher.trim() ? [promotionOf(learner, planId, voucher)] : [];
  const total_price = promotions.reduce((total, { amount }) => total - amount, package_info.price);
  return { package_info, promotions, total_price };
}
