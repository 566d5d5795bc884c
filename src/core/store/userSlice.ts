import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';

import type { Language } from '@/i18n';
import { saveString, StorageKey } from '@/platform/storage';

import { api } from '../api';
import { accepted, isSuccess } from '../http';
import { type Filled, maybe } from '../model/blank';
import { PackageInventory, PackageStats } from '../model/paymentRecords';
import { MissingInformation, UserRecord } from '../model/records';
import { Newest } from '../Newest';
import { $toash } from '../notices';
import { updateProfile } from '../updateProfile';
import { asyncAction } from './asyncAction';
import { languageChoice } from './languageChoice';
import { effects } from './middleware';

/** A blank like those of the service's records: what an older version has saved passes through it. */
export const UserState = {
  authStatus: 'none',
  current: maybe(UserRecord),
  lang: maybe(''),
  /** The region service classes the device's network as global, not Vietnamese. */
  isGlobalIP: maybe(false),
  isSynced: maybe(false),
  missingUserInfo: maybe(MissingInformation),
  /** The learner has answered the newcomers' questions. */
  hasToldInfo: maybe(false),
  /** The trial flag of newcomers; it never outlives a run. */
  isTestTrail: maybe(false),
  packageStats: maybe(PackageStats),
  availablePackageInventories: maybe([PackageInventory]),
};
export type UserState = Filled<typeof UserState>;

const initialState: UserState = { authStatus: 'none' };

/** The learner's record, and what is missing in it: a save makes old what was asked for before. */
const newestRecord = new Newest();
const newestGaps = new Newest();

export const logoutAction = asyncAction('user/logout', api.auth.logout);
export const fetchUserMeAction = asyncAction(
  'user/me',
  async () => {
    const known = languageChoice.ask();
    const reply = await api.user.getInfo();
    return isSuccess(reply) && reply.data ? { ...reply, data: { ...reply.data, lang: known(reply.data.lang) } } : reply;
  },
  { newest: newestRecord },
);
export const fetchRegionAction = asyncAction('region', api.user.getListAuthMethod, { forDevice: true });
export const fetchMissingInformationAction = asyncAction('user/missing-information', api.user.fetchMissingInformation, {
  newest: newestGaps,
});
export const updateProfileAction = asyncAction('user/update-profile', updateProfile, { newest: new Newest() });

export const fetchpackageStatsAction = asyncAction('user/package-stats', api.payment.packageStats, {
  newest: new Newest(),
});
export const fetchAvailablePackageInventoriesAction = asyncAction(
  'user/available-package-inventories',
  api.payment.availablePackageInventories,
  { newest: new Newest() },
);
export const fetchTeacherFavourite = asyncAction('relation/list-favorite', () => api.popup.getTeacherFavourite());
export const fetchTeacherBlock = asyncAction('relation/list-block', () => api.popup.getTeacherBlocked());

export const userSlice = createSlice({
  name: 'USER',
  initialState,
  reducers: {
    updateAuth(state, { payload }: PayloadAction<string>) {
      state.authStatus = payload;
    },
    updateInfo(state, { payload }: PayloadAction<UserRecord>) {
      state.current = payload;
    },
    changeLang(state, { payload }: PayloadAction<Language>) {
      state.lang = payload;
      if (state.current) state.current.lang = payload;
    },
    /** The session is over on this device, without telling the service. */
    logout: () => undefined,
    /** The newcomers' questions are answered. */
    finishRegisterInfo(state) {
      state.missingUserInfo = undefined;
      state.hasToldInfo = true;
    },
    updateIsTestTrail(state, { payload }: PayloadAction<boolean>) {
      state.isTestTrail = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(fetchUserMeAction.fulfilled, (state, { payload }) => {
        const record = accepted(payload);
        if (!record) return;
        state.current = record;
        state.isSynced = true;
        state.authStatus = 'authorized';
        if (record.lang) state.lang = record.lang;
      })
      .addCase(fetchRegionAction.fulfilled, (state, { payload }) => {
        const region = accepted(payload);
        if (region) state.isGlobalIP = region.is_global === '1';
      })
      .addCase(fetchMissingInformationAction.fulfilled, (state, { payload }) => {
        state.missingUserInfo = accepted(payload) ?? state.missingUserInfo;
      })
      .addCase(updateProfileAction.fulfilled, (state, { payload }) => {
        state.current = payload.data ?? state.current;
      })
      .addCase(fetchpackageStatsAction.fulfilled, (state, { payload }) => {
        state.packageStats = accepted(payload) ?? state.packageStats;
      })
      .addCase(fetchAvailablePackageInventoriesAction.fulfilled, (state, { payload }) => {
        state.availablePackageInventories = accepted(payload) ?? state.availablePackageInventories;
      }),
});

export const UserActions = userSlice.actions;

effects.startListening({
  matcher: isAnyOf(UserActions.updateInfo, updateProfileAction.fulfilled),
  effect: () => [newestRecord, newestGaps].forEach((newest) => newest.withdraw()),
});

effects.startListening({
  actionCreator: UserActions.updateInfo,
  effect: ({ payload }) => {
    if (payload.lang) saveString(StorageKey.APP_LANGUAGE, payload.lang);
  },
});

effects.startListening({
  actionCreator: fetchUserMeAction.fulfilled,
  effect: ({ payload }) => {
    const lang = accepted(payload)?.lang;
    if (lang) saveString(StorageKey.APP_LANGUAGE, lang);
  },
});

effects.startListening({
  actionCreator: updateProfileAction.rejected,
  effect: ({ error }) => $toash.show({ type: 'error', text1: error.message || 'Error Update Profile' }),
});
