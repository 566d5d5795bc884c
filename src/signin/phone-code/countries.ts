import type { Country } from '@/core/model/records';

export const HOME_CODE = '+84';

export interface CountrySection {
  title: string;
  data: Country[];
}

const initialOf = ({ name }: Country): string => (name[0] ?? '').toUpperCase();

function matches({ name, phone, code }: Country, search: string): boolean {
  return (
    name.toLowerCase().includes(search.toLowerCase()) || phone.includes(search) || code.includes(search.toUpperCase())
  );
}

/** The countries that match, by initial letter; inside a letter they keep the order of the list. */
export function countrySections(countries: Country[], search: string): CountrySection[] {
  const sections = new Map<string, Country[]>();
  for (const country of countries.filter((candidate) => matches(candidate, search))) {
    const initial = initialOf(country);
    sections.set(initial, [...(sections.get(initial) ?? []), country]);
  }
  return [...sections]
    .map(([title, data]) => ({ title, data }))
    .toSorted((one, other) => one.title.localeCompare(other.title));
}

/** The code of the device's region, or "" while the list lacks it. */
export const defaultPhoneCode = (countries: Country[], region: string): string =>
  countries.find(({ code }) => code === region)?.phone ?? '';
