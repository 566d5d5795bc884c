const LANGUAGES = ['en', 'vi', 'th'] as const;
export type Language = (typeof LANGUAGES)[number];

/** The language that a request asks for in its header "Accept-Language", as far as the service speaks it. */
export const languageOf = (wanted = ''): Language =>
  LANGUAGES.find((language) => wanted.toLowerCase().startsWith(language)) ?? 'en';
