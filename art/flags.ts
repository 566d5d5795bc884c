import { type Drawing, flag, flagNames } from './drawing.ts';

const regions = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' });

/** The set has flags of languages, too, and some of their codes have two letters. */
const isCountry = (name: string) => /^[a-z]{2}$/.test(name) && regions.of(name.toUpperCase()) !== undefined;

/** By country, in the small letters of its ISO code. */
export const flags: Record<string, Drawing> = Object.fromEntries(
  flagNames()
    .filter(isCountry)
    .map((country) => [country, flag(country)]),
);
