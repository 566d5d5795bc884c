import type { SubscriptionPackage, SubscriptionPackageGroup } from '@/core/model/paymentRecords';

type Group = SubscriptionPackageGroup;

/** The service's code for native teachers. Whoever has another one, or none, teaches in the Philippines. */
const NATIVE = 2;

/** What is on sale, by kind of teacher. */
export const byTeacher = (groups: readonly Group[]): Record<'native' | 'nonNative', Group[]> => ({
  native: groups.filter((group) => group.moderator_original_type === NATIVE),
  nonNative: groups.filter((group) => group.moderator_original_type !== NATIVE),
});

export const packagesIn = (group: Group | undefined): SubscriptionPackage[] =>
  group?.base_sessions.flatMap(({ packages }) => packages) ?? [];
