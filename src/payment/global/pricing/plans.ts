import type { SubscriptionPackage, SubscriptionPackageGroup } from '@/core/model/paymentRecords';

import { byTeacher, packagesIn } from '../../sale/groups';
import { RenderViewPricing, TeacherPricing } from './enums';

const TRIAL = 'Trial Package';

type Plan = SubscriptionPackage;

/** What is on sale, by kind of teacher. */
export type Plans = Record<'native' | 'nonNative', readonly Plan[]>;

export interface Choice {
  teacher?: TeacherPricing;
  plan?: Plan;
}

/** Nothing is sold here without the price that this page shows. */
const isForSale = ({ initial_price }: Plan): boolean => initial_price.price !== undefined;

/** Of several groups with one kind of teacher the last one counts. */
const listed = (groups: readonly SubscriptionPackageGroup[]): Plan[] =>
  packagesIn(groups.at(-1))
    .filter(isForSale)
    .toSorted((one, other) => other.priority - one.priority);

export function plansOf(groups: readonly SubscriptionPackageGroup[]): Plans {
  const { native, nonNative } = byTeacher(groups);
  return { native: listed(native), nonNative: listed(nonNative) };
}

export const plansWith = ({ native, nonNative }: Plans, teacher?: TeacherPricing): readonly Plan[] =>
  teacher === TeacherPricing.NATIVE ? native : nonNative;

const hasBothKinds = ({ native, nonNative }: Plans): boolean => native.length > 0 && nonNative.length > 0;

/** Nobody is asked for the teachers where there is one kind only. */
export const stepsFor = (plans: Plans, views: readonly RenderViewPricing[]): readonly RenderViewPricing[] =>
  hasBothKinds(plans) ? views : views.filter((view) => view !== RenderViewPricing.TEACHER);

export const isTrial = ({ tags }: Plan): boolean => tags.some(({ name }) => name === TRIAL);

const sameIn = (plans: readonly Plan[], plan: Plan | undefined) => plans.find(({ id }) => id === plan?.id);

function teacherFor(plans: Plans, picked: TeacherPricing | undefined, wished: Plan | undefined): TeacherPricing {
  const { NATIVE, FILIPINO } = TeacherPricing;
  if (hasBothKinds(plans)) return picked ?? (sameIn(plans.nonNative, wished) ? FILIPINO : NATIVE);
  return plans.nonNative.length > 0 ? FILIPINO : NATIVE;
}

/**
 * What the learner has picked, completed by what suits most. A `wished` plan has led to this page, and stays chosen
 * even if it isn't listed; one of the other teachers is never bought under these ones' name.
 */
export function chosenOf(plans: Plans, picked: Choice, wished?: Plan): Choice & { teacher: TeacherPricing } {
  const teacher = teacherFor(plans, picked.teacher, wished);
  const shown = plansWith(plans, teacher);
  const isListed = sameIn([...plans.native, ...plans.nonNative], wished) !== undefined;
  const plan =
    sameIn(shown, picked.plan) ??
    sameIn(shown, wished) ??
    (wished && !isListed && isForSale(wished) ? wished : undefined) ??
    shown.find(isTrial) ??
    shown.find(({ is_recommended }) => is_recommended) ??
    shown[0];
  return { teacher, plan };
}
