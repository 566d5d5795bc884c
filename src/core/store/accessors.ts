import { createSelector } from '@reduxjs/toolkit';
import { useCallback } from 'react';

import { device } from '@/platform/device';

import { EFavoriteStatus, EFriendStatus } from '../model/enums';
import type { Country, Level, UserRecord } from '../model/records';
import type { FriendStats, ModeratorRelation, OwnRelationStats } from '../model/socialRecords';
import { type Configuration, CountryAdapter } from './configSlice';
import { fetchStatsMe } from './relationActions';
import { type RootState, useAppDispatch, useAppSelector } from './store';

/** Made once: each call would make selectors that remember nothing, and a new list at every change of the state. */
const { selectAll: selectCountries } = CountryAdapter.getSelectors();

/** The learner's country lies over Vietnam, key by key. */
export const selectAppConfiguration = createSelector(
  [(state: RootState) => state.configure.items, (state: RootState) => state.USER.current?.country],
  (items, country): Configuration => ({ ...items.VN, ...(country ? items[country] : undefined) }),
);

export const useAppConfiguration = (): Configuration => useAppSelector(selectAppConfiguration);

/** The version under review in Apple's store hides what is sold elsewhere. */
export const selectIsInReview = (state: RootState): boolean =>
  device.platform === 'ios' && selectAppConfiguration(state).IOS_IN_PREVIEW_VERSION === device.appVersion;

export const useIsInReview = (): boolean => useAppSelector(selectIsInReview);

export const selectLevel = (state: RootState, id?: number | null): Level | undefined =>
  id ? state.configure.levels.entities[String(id)] : undefined;

export const useAppLevel = (id?: number | null): Level | undefined => useAppSelector((state) => selectLevel(state, id));

export const useAllCountries = (): Country[] => useAppSelector(({ configure }) => selectCountries(configure.countries));

export const useContryByCode = (code: string): Country | undefined =>
  useAppSelector(({ configure }) => configure.countries.entities[code]);

export const selectIsAuthorized = ({ USER }: RootState): boolean => USER.authStatus === 'authorized';

export const useIsAuthorized = (): boolean => useAppSelector(selectIsAuthorized);

export const useUserInfo = (): UserRecord | undefined => useAppSelector((state) => state.USER.current);

/** The same learner under the name that the family screens use. */
export const useChild = useUserInfo;

/** A teacher whom no screen has met yet is neither a favourite nor blocked. */
export const useModStatsById = (id?: number | null): ModeratorRelation =>
  useAppSelector(({ relation }) => (id ? relation.mods.entities[id] : undefined)) ?? {
    moderator_id: id || 0,
    user_favorite_count: 0,
    favorite_status: EFavoriteStatus.NONE,
  };

const NOBODY: FriendStats = { id: 0, friend_count: 0, status: EFriendStatus.NONE };

export const useFriendStatsById = (id?: number | null): FriendStats | undefined =>
  useAppSelector(({ relation }) => (id ? relation.friends.entities[id] : NOBODY));

/** The learner's own counts, and how to ask for them again. */
export function useRelationStats(): [stats: OwnRelationStats | undefined, refresh: () => void] {
  const dispatch = useAppDispatch();
  const refresh = useCallback(() => void dispatch(fetchStatsMe()), [dispatch]);
  return [useAppSelector(({ relation }) => relation.stats), refresh];
}
