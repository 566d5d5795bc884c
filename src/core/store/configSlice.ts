import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';

import { api } from '../api';
import { expectSuccess } from '../http';
import type { ConfigurationItem, Country, Level, Sticker, StickerPackage } from '../model/records';
import { asyncAction } from './asyncAction';

/** Configuration keys and their values. */
export type Configuration = Record<string, string | undefined>;

const HOME_COUNTRY = 'VN';
const UNPLACED_LEVEL = -2;

export const LevelAdapter = createEntityAdapter({ selectId: (level: Level) => String(level.id) });
export const CountryAdapter = createEntityAdapter({ selectId: (country: Country) => country.code });

const initialState = {
  /** By country, then by key. */
  items: {} as Record<string, Configuration | undefined>,
  emotions: { packages: [] as StickerPackage[], items: {} as Record<string, Sticker | undefined> },
  levels: LevelAdapter.getInitialState(),
  countries: CountryAdapter.getInitialState(),
};

export type ConfigState = typeof initialState;

/** A refusal leaves in place what the device already knows. */
export const syncRemoteConfig = asyncAction(
  '/sync-config',
  async () => expectSuccess(await api.configurations.configurations()).data,
);
export const fetchAllSticker = asyncAction(
  'sticker',
  async () => expectSuccess(await api.chat.fetchListEmotion()).data,
);
export const fetchLevel = asyncAction('level', async () => expectSuccess(await api.configurations.getLevel()).data);
export const fetchCountries = asyncAction('config/countries', async () =>
  expectSuccess(await api.configurations.getPhoneCodes()),
);

/** A country that the reply names has exactly the keys of the reply. */
function byCountry(entries: ConfigurationItem[]): Record<string, Configuration> {
  const countries: Record<string, Configuration> = {};
  for (const { country, key, value } of entries) (countries[country ?? HOME_COUNTRY] ??= {})[key] = value;
  return countries;
}

export const configSlice = createSlice({
  name: 'configure',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(syncRemoteConfig.fulfilled, (state, { payload }) => {
        Object.assign(state.items, byCountry(payload ?? []));
      })
      .addCase(fetchAllSticker.fulfilled, (state, { payload }) => {
        const packages = payload ?? [];
        const stickers = packages.flatMap((pack) => pack.emotions);
        state.emotions = { packages, items: Object.fromEntries(stickers.map((sticker) => [sticker.id, sticker])) };
      })
      .addCase(fetchLevel.fulfilled, (state, { payload }) => {
        const levels = (payload ?? []).map((level) =>
          level.id === UNPLACED_LEVEL ? { ...level, name: 'N/A' } : level,
        );
        LevelAdapter.upsertMany(state.levels, levels);
      })
      .addCase(fetchCountries.fulfilled, (state, { payload }) => {
        state.countries = CountryAdapter.setAll(CountryAdapter.getInitialState(), payload.data ?? []);
      }),
});
