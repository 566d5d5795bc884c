import { useSyncExternalStore } from 'react';

import { device } from '@/platform/device';
import { locale } from '@/platform/locale';
import { Signal } from '@/platform/Signal';
import { saveString, StorageKey } from '@/platform/storage';

import { en } from './tables/en';

type Table = Readonly<Record<string, string>>;
type EnglishKey = keyof typeof en;
type PluralKey<Key> = Key extends `${infer Base}_${'zero' | 'one' | 'other'}` ? Base : never;

export type TranslationKey = EnglishKey | PluralKey<EnglishKey>;
export type TranslationOptions = Record<string, unknown> & { count?: number };
export type Language = 'en' | 'vi' | 'th';

/** Titles are never translated: everybody finds their own language. */
export const resources = {
  en: { translation: async () => en, id: 'en', icon: 'flagAmerica', title: 'English' },
  vi: { translation: async () => (await import('./tables/vi')).vi, id: 'vi', icon: 'flagVN', title: 'Tiếng Việt' },
  th: { translation: async () => (await import('./tables/th')).th, id: 'th', icon: 'flagThai', title: 'Thai' },
} as const;

/** The device's writing direction; the start-up applies it to the layout before the first screen is drawn. */
export const isRTL = device.isRTL;

const FALLBACK: Language = 'en';
const RETRIES_AFTER_MS = 3000;

/** The tables at hand. English comes with the app; for a browser the others are files of their own. */
const tables: Partial<Record<Language, Table>> = { en };

const isSupported = (tag: string): tag is Language => Object.hasOwn(resources, tag);

const languageOf = (tag: string): string => tag.split('-')[0] ?? '';

/** Only English tells one from many. */
const pluralCategory = (language: Language, count: number): 'one' | 'other' =>
  language === 'en' && Math.abs(count) === 1 ? 'one' : 'other';

function find(language: Language, key: string, count: unknown): string | undefined {
  const table: Table = tables[language] ?? en;
  if (typeof count !== 'number') return table[key];
  return (
    (count === 0 ? table[`${key}_zero`] : undefined) ?? table[`${key}_${pluralCategory(language, count)}`] ?? table[key]
  );
}

/** A placeholder whose option is not passed stays as written; one that is passed without a value becomes empty. */
const fill = (text: string, options: TranslationOptions): string =>
  text.replace(/{{\s*(\w+)\s*}}/g, (placeholder, name: string) =>
    Object.hasOwn(options, name) ? String(options[name] ?? '') : placeholder,
  );

const changed = new Signal();

/** The one translation instance. */
export const i18n = {
  language: FALLBACK as Language,

  /** A language shows when its letters have come, too. Where they come from, `app/` hands in. */
  fetchLetters: async (_language: Language): Promise<void> => undefined,

  t(key: TranslationKey, options: TranslationOptions = {}): string {
    const text = find(i18n.language, key, options.count) ?? find(FALLBACK, key, options.count) ?? key;
    return fill(text, options);
  },
};

/** The text in the language of this moment; a component that must follow a switch uses `useTranslation`. */
export const $t = (key: TranslationKey, options?: TranslationOptions): string => i18n.t(key, options);

async function fetchTable(language: Language): Promise<void> {
  try {
    const [table] = await Promise.all([resources[language].translation(), i18n.fetchLetters(language)]);
    tables[language] = table;
  } catch (error) {
    console.warn('[I18N] could not fetch the texts', error);
    await new Promise((resolve) => setTimeout(resolve, RETRIES_AFTER_MS));
  }
}

/** For a page on which the learner may choose any language: then each shows at once, also if the network has gone. */
export const fetchAllTexts = (): Promise<unknown> =>
  Promise.all(Object.values(resources).map(({ id }) => tables[id] ?? fetchTable(id)));

let wanted: Language = FALLBACK;

/**
 * Switches all texts at once: within the call when they are at hand, else as soon as they have come. Until then, however
 * long the network is away, the old ones stay. Ends with the switch, or when another language was chosen meanwhile.
 */
export async function appChangeLanguage(tag?: string): Promise<void> {
  const asked = tag === undefined ? device.localeTag : languageOf(tag);
  const language = isSupported(asked) ? asked : FALLBACK;
  wanted = language;
  saveString(StorageKey.APP_LANGUAGE, language);
  while (wanted === language && !tables[language]) await fetchTable(language);
  if (wanted !== language) return;
  i18n.language = language;
  locale.setLanguage(language);
  changed.emit();
}

const translation = () => ({ t: $t, language: i18n.language });
let current = translation();
changed.listen(() => {
  current = translation();
});

/** Draws its component again when the language changes, or in development its texts. */
export const useTranslation = (): { t: typeof $t; language: Language } =>
  useSyncExternalStore(
    changed.listen,
    () => current,
    () => current,
  );
