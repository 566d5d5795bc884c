import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import { SubscriptionPackage, SubscriptionPackageGroup } from '@/core/model/paymentRecords';

import { RenderViewPricing, TeacherPricing } from './enums';
import { type Choice, chosenOf, plansOf, stepsFor } from './plans';

const plan = (id: number, fields: object = {}) =>
  fill(SubscriptionPackage, { id, initial_price: { price: 5 }, ...fields })!;
const idsOf = (plans: readonly SubscriptionPackage[]) => plans.map(({ id }) => id);

test('the last group of each kind of teacher counts, its highest priority first', () => {
  const group = (moderator_original_type: number | undefined, ...sessions: [id: number, priority: number][][]) =>
    fill(SubscriptionPackageGroup, {
      moderator_original_type,
      base_sessions: sessions.map((packages) => ({
        packages: packages.map(([id, priority]) => plan(id, { priority })),
      })),
    })!;
  const { native, nonNative } = plansOf([
    group(2, [[1, 9]]),
    group(1, [[2, 9]]),
    group(
      2,
      [
        [3, 1],
        [4, 5],
      ],
      [[5, 5]],
    ),
    group(undefined),
  ]);
  expect([idsOf(native), idsOf(nonNative)]).toEqual([[4, 5, 3], []]);
});

const native = [plan(1), plan(2, { is_recommended: true }), plan(3)];
const nonNative = [plan(4), plan(5, { is_recommended: true }), plan(6, { tags: [{ name: 'Trial Package' }] })];
const both = { native, nonNative };
const { NATIVE, FILIPINO } = TeacherPricing;
const natives = { native, nonNative: [] };

test.each<[string, typeof both | typeof natives, Choice, number | undefined, [TeacherPricing, number | undefined]]>([
  ['nothing said: what is recommended', both, {}, undefined, [NATIVE, 2]],
  ['other teachers: the trial comes first', both, { teacher: FILIPINO }, undefined, [FILIPINO, 6]],
  ['a plan was picked', both, { teacher: NATIVE, plan: plan(3) }, undefined, [NATIVE, 3]],
  ['the picked plan is no longer sold', both, { teacher: NATIVE, plan: plan(9) }, undefined, [NATIVE, 2]],
  ['nothing has arrived', { native: [], nonNative: [] }, {}, undefined, [NATIVE, undefined]],
  ['only Philippine plans are sold', { native: [], nonNative }, { teacher: NATIVE }, undefined, [FILIPINO, 6]],
  ['only native plans are sold', natives, { teacher: FILIPINO }, undefined, [NATIVE, 2]],
  ['a plan has led here', both, {}, 1, [NATIVE, 1]],
  ['a plan with other teachers has led here', both, {}, 4, [FILIPINO, 4]],
  ['it gives way to what was picked', both, { teacher: FILIPINO, plan: plan(5) }, 4, [FILIPINO, 5]],
  ['it is not sold as one of the other teachers', both, { teacher: NATIVE }, 4, [NATIVE, 2]],
  ['it is in no list', both, {}, 9, [NATIVE, 9]],
])('%s', (_, plans, picked, wished, [teacher, id]) => {
  const chosen = chosenOf(plans, picked, wished ? plan(wished) : undefined);
  expect([chosen.teacher, chosen.plan?.id]).toEqual([teacher, id]);
});

test('the teachers are a step only where there is a choice', () => {
  const { TIME, TEACHER, PLAN } = RenderViewPricing;
  const steps = [both, natives, { native: [], nonNative }].map((plans) => stepsFor(plans, [TIME, TEACHER, PLAN]));
  expect(steps).toEqual([
    [TIME, TEACHER, PLAN],
    [TIME, PLAN],
    [TIME, PLAN],
  ]);
});
