import type { Id } from '@/core/model/Id';
import type { SubscriptionPackage, SubscriptionPackageGroup } from '@/core/model/paymentRecords';

import { byTeacher, packagesIn } from '../../sale/groups';

export type AllPackages = ReturnType<typeof byTeacher>;

/** Nothing is sold here without the price that this page shows, and a group with nothing to sell is none. */
export function forSaleIn(groups: readonly SubscriptionPackageGroup[]): AllPackages {
  const priced = groups.map((group) => ({
    ...group,
    base_sessions: group.base_sessions.map(({ packages }) => ({
      packages: packages.filter(({ price }) => price !== undefined),
    })),
  }));
  return byTeacher(priced.filter((group) => packagesIn(group).length > 0));
}

/** What the learner looks at. */
export interface PackageView {
  isNativeChosen: boolean;
  groupIndex: number;
  /** The package that a link or a voucher names, as long as it is looked for. */
  wantedId?: Id;
}

/** Native teachers, if they were asked for, or if there are no others. */
export const showsNative = ({ native, nonNative }: AllPackages, { isNativeChosen }: PackageView): boolean =>
  native.length > 0 && (isNativeChosen || nonNative.length === 0);

export const groupsIn = (all: AllPackages, view: PackageView): SubscriptionPackageGroup[] =>
  showsNative(all, view) ? all.native : all.nonNative;

/** The other kind of teacher may have fewer groups. */
export function groupIn(all: AllPackages, view: PackageView): SubscriptionPackageGroup | undefined {
  const groups = groupsIn(all, view);
  return groups[view.groupIndex] ?? groups.at(-1);
}

/** The group's own offer, if the learner comes without a wish. Only its first part is searched. */
export function offerIn(all: AllPackages, view: PackageView): SubscriptionPackage | undefined {
  const { wantedId } = view;
  return groupIn(all, view)?.base_sessions[0]?.packages.find(({ id, is_recommended }) =>
    // A link names a package by text.
    wantedId ? String(id) === String(wantedId) : is_recommended,
  );
}

/** What comes with another group or another wish. A press on what shows already undoes no choice. */
export function newOfferIn(all: AllPackages, before: PackageView, now: PackageView): SubscriptionPackage | undefined {
  const offer = offerIn(all, now);
  return offer === offerIn(all, before) ? undefined : offer;
}

export const packageById = ({ native, nonNative }: AllPackages, wanted?: Id): SubscriptionPackage | undefined =>
  [...nonNative, ...native].flatMap(packagesIn).find(({ id }) => id === wanted);
