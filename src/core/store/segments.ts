import { useState } from 'react';

import { PackageTag, TutorialFlow, UserLevel } from '../model/enums';
import type { PackageInventory } from '../model/paymentRecords';
import type { UserRecord } from '../model/records';
import { useUserInfo } from './accessors';
import { type RootState, useAppSelector } from './store';

const isInFlow = (user: UserRecord | undefined, ...flows: TutorialFlow[]): boolean =>
  user !== undefined && flows.includes(user.tutorial_flow);

const isPlaced = (user: UserRecord | undefined): boolean => user !== undefined && user.level !== UserLevel.TEST;

export const hasPaid = (user: UserRecord | undefined): boolean => (user?.paid_session_count ?? 0) > 0;

const selectInventories = (state: RootState): PackageInventory[] | undefined => state.USER.availablePackageInventories;

export const isByMonth = ({ package: bought }: PackageInventory): boolean => bought?.base_time === 'month';

export const isMonthCourse = (inventory: PackageInventory): boolean =>
  isByMonth(inventory) &&
  [1, 3, 6].includes(inventory.package.time_amount) &&
  !inventory.package.tags?.includes(PackageTag.TRIAL_PACKAGE);

export const isGlobalUser = (user: UserRecord | undefined): boolean =>
  isInFlow(user, TutorialFlow.TRIAL_GLOBAL, TutorialFlow.MAIN_GLOBAL, TutorialFlow.GETTING_STARTED_GLOBAL);

export const useIsGlobalUser = (): boolean => isGlobalUser(useUserInfo());

/** The tab bar goes by its own name for the same learners. */
export const useIsShowGlobalTabbar = useIsGlobalUser;

export const useIsGlobalUnfinishPurchaseCourse = (): boolean =>
  isInFlow(useUserInfo(), TutorialFlow.TRIAL_GLOBAL, TutorialFlow.GETTING_STARTED_GLOBAL);

export const useIsTrialVietNamUser = (): boolean => isInFlow(useUserInfo(), TutorialFlow.GETTING_STARTED_VN);

export function useIsUserTestTrialDone(): boolean {
  const user = useUserInfo();
  const { TRIAL_GLOBAL, MAIN_GLOBAL, TRIAL_VIETNAM, MAIN_VIETNAM } = TutorialFlow;
  return isInFlow(user, TRIAL_GLOBAL, MAIN_GLOBAL, TRIAL_VIETNAM, MAIN_VIETNAM) && isPlaced(user);
}

export function useIsUserTestTrialDoneNoneCourse(): boolean {
  const user = useUserInfo();
  return isInFlow(user, TutorialFlow.TRIAL_GLOBAL, TutorialFlow.TRIAL_VIETNAM) && isPlaced(user);
}

/** Goes by the packages of the moment when its screen opened, so a purchase made on that screen does not count. */
export function useIsUserPurchasedCourseMonth(): boolean {
  const current = useAppSelector(selectInventories);
  const [atFirst] = useState(current);
  return hasPaid(useUserInfo()) && (atFirst?.some(isMonthCourse) ?? false);
}

export function useIsUserPurchasedCourseMonthAny(): boolean {
  const inventories = useAppSelector(selectInventories);
  return hasPaid(useUserInfo()) && (inventories?.some(isByMonth) ?? false);
}

let openings = 0;

/** True on every fifth call of the run. */
export function useIsUserOpenNotificationThreeTimes(): boolean {
  openings = openings > 3 ? 0 : openings + 1;
  return openings === 0;
}
