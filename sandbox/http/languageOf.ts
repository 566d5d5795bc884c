const LANGUAGES = ['en', 'vi', 'th'] as const;
export type Language = (typeof LANGUAGES)[number];

/** A text in every language of the service. */
export type Words = Record<Language, string>;

/** The language that a request asks for in its header "Accept-Language", as far as the service speaks it. */
export const languageOf = (wanted = ''): Language =>
  LANGUAGES.find((language) => wanted.toLowerCase().startsWith(language)) ?? 'en';
