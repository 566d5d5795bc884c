import type { SubscriptionPackage, SubscriptionPackageGroup } from '@/core/model/paymentRecords';

type Group = SubscriptionPackageGroup;

/** The service's code for native teachers. Whoever has another one, or none, teaches in the Philippines. */
const NATIVE = 2;

/** A package is on sale only with the price that its page shows. */
export const withPrice = (
  groups: readonly Group[],
  priceOf: (item: SubscriptionPackage) => number | undefined,
): Group[] =>
  groups.map((group) => ({
    ...group,
    base_sessions: group.base_sessions.map(({ packages }) => ({
      packages: packages.filter((item) => priceOf(item) !== undefined),
    })),
  }));

/** What is on sale, by kind of teacher. */
export const byTeacher = (groups: readonly Group[]): Record<'native' | 'nonNative', Group[]> => ({
  native: groups.filter((group) => group.moderator_original_type === NATIVE),
  nonNative: groups.filter((group) => group.moderator_original_type !== NATIVE),
});

export const packagesIn = (group: Group | undefined): SubscriptionPackage[] =>
  group?.base_sessions.flatMap(({ packages }) => packages) ?? [];
