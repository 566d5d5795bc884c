import { expect, test } from 'vitest';

import { fill } from '@/core/model/blank';
import { SubscriptionPackageGroup } from '@/core/model/paymentRecords';

import { forSaleIn, groupIn, newOfferIn, offerIn, type PackageView } from './packageChoice';

/** A group of packages by their ids, in its parts; a negative one is recommended. */
const group = (name: string, type: number | undefined, ...parts: number[][]) => ({
  name,
  moderator_original_type: type,
  base_sessions: parts.map((ids) => ({
    packages: ids.map((id) => ({ id: Math.abs(id), is_recommended: id < 0, price: 5 })),
  })),
});

const regular = group('regular', 1, [11, -12], [13]);
const daily = group('daily', undefined, [14, -15]);
const yearly = group('yearly', 3, [16]);
const native = group('native', 2, [21, -22]);
const british = group('british', 2, [23]);

const all = [native, regular, daily, yearly];

test.each<[string, object[], Partial<PackageView>, string | undefined, number | undefined]>([
  ['Philippine teachers first, with what is recommended', all, {}, 'regular', 12],
  ['a package that a link names by text', all, { wantedId: '11' }, 'regular', 11],
  ['a link that names none', all, { wantedId: '' }, 'regular', 12],
  ['one of the second part is listed, not chosen', all, { wantedId: 13 }, 'regular', undefined],
  ['one of another group', all, { wantedId: 15 }, 'regular', undefined],
  ['another group', all, { groupIndex: 1 }, 'daily', 15],
  ['a group that recommends none', all, { groupIndex: 2 }, 'yearly', undefined],
  ['native teachers', all, { isNativeChosen: true }, 'native', 22],
  ['the last group of fewer', [...all, british], { isNativeChosen: true, groupIndex: 2 }, 'british', undefined],
  ['native teachers alone', [native], {}, 'native', 22],
  ['native teachers who are no longer offered', [regular], { isNativeChosen: true }, 'regular', 12],
  ['nothing on sale', [], {}, undefined, undefined],
])('%s', (_, groups, view, shown, offer) => {
  const packages = forSaleIn(fill([SubscriptionPackageGroup], groups));
  const whole = { isNativeChosen: false, groupIndex: 0, ...view };
  expect(groupIn(packages, whole)?.name).toBe(shown);
  expect(offerIn(packages, whole)?.id).toBe(offer);
});

test.each<[string, object[], Partial<PackageView>, number | undefined]>([
  ['other teachers', all, { isNativeChosen: true }, 22],
  ['the only teachers, who show already', [native], { isNativeChosen: true, wantedId: 22 }, undefined],
  ['a group without an offer', all, { groupIndex: 2 }, undefined],
])('whoever picks %s', (_, groups, change, offer) => {
  const view = { isNativeChosen: false, groupIndex: 0 };
  const packages = forSaleIn(fill([SubscriptionPackageGroup], groups));
  expect(newOfferIn(packages, view, { ...view, ...change })?.id).toBe(offer);
});
