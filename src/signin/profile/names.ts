import type { TranslationKey } from '@/i18n';

const SHORTEST = 3;
const LETTERS = /^[a-zA-Z]+$/;

const isTooShort = (name: string): boolean => name.length > 0 && name.length < SHORTEST;

export const fullNameProblem = (name: string): TranslationKey | undefined =>
  isTooShort(name) ? 'profile.error.valid_fullname' : undefined;

export function englishNameProblem(name: string): TranslationKey | undefined {
  if (isTooShort(name)) return 'profile.error.valid_english_name';
  return name === '' || LETTERS.test(name) ? undefined : 'profile.error.valid_space_english_name';
}

export const areNamesComplete = (fullName: string, englishName: string): boolean =>
  fullName.length >= SHORTEST && englishName.length >= SHORTEST && !englishNameProblem(englishName);
