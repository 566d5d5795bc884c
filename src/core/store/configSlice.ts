import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';

import { api } from '../api';
import { type Envelope, expectSuccess } from '../http';
import { fill } from '../model/blank';
import { type ConfigurationItem, Country, Level, type Sticker, StickerPackage } from '../model/records';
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

/** Asked for whoever is signed in. A refusal leaves in place what the device already knows. */
const deviceAction = <T>(type: string, ask: () => Promise<Envelope<T>>) =>
  asyncAction(type, async () => expectSuccess(await ask()).data, { forDevice: true });

export const syncRemoteConfig = deviceAction('/sync-config', api.configurations.configurations);
export const fetchAllSticker = deviceAction('sticker', api.chat.fetchListEmotion);
export const fetchLevel = deviceAction('level', api.configurations.getLevel);
export const fetchCountries = deviceAction('config/countries', api.configurations.getPhoneCodes);

/** A country that the reply names has exactly the keys of the reply. */
function byCountry(entries: ConfigurationItem[]): Record<string, Configuration> {
  const countries: Record<string, Configuration> = {};
  for (const { country, key, value } of entries) (countries[country ?? HOME_COUNTRY] ??= {})[key] = value;
  return countries;
}

function withStickers(packages: StickerPackage[]): ConfigState['emotions'] {
  const stickers = packages.flatMap((pack) => pack.emotions);
  return { packages, items: Object.fromEntries(stickers.map((sticker) => [sticker.id, sticker])) };
}

/** An older version may have saved fewer fields, or records with gaps. */
export function restoredConfiguration({ items, emotions, levels, countries }: Partial<ConfigState>): ConfigState {
  const inOrder = (saved: unknown) => {
    const table = fill({ ids: [''], entities: {} as Record<string, unknown> }, saved);
    return table?.ids.map((id) => table.entities[id]);
  };
  return {
    items: { ...items },
    emotions: withStickers(fill([StickerPackage], emotions?.packages)),
    levels: LevelAdapter.setAll(initialState.levels, fill([Level], inOrder(levels))),
    countries: CountryAdapter.setAll(initialState.countries, fill([Country], inOrder(countries))),
  };
}

export const configSlice = createSlice({
  name: 'configure',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(syncRemoteConfig.fulfilled, (state, { payload }) => {
        Object.assign(state.items, byCountry(payload));
      })
      .addCase(fetchAllSticker.fulfilled, (state, { payload }) => {
        state.emotions = withStickers(payload);
      })
      .addCase(fetchLevel.fulfilled, (state, { payload }) => {
        const levels = payload.map((level) => (level.id === UNPLACED_LEVEL ? { ...level, name: 'N/A' } : level));
        LevelAdapter.upsertMany(state.levels, levels);
      })
      .addCase(fetchCountries.fulfilled, (state, { payload }) => {
        state.countries = CountryAdapter.setAll(CountryAdapter.getInitialState(), payload);
      }),
});
