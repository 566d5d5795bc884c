import type { Language } from '@/i18n';

/** Whose flag stands for a language. */
export const flagCountry: Record<Language, string> = { en: 'GB', vi: 'VN', th: 'TH' };
