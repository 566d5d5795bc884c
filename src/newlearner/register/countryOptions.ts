import type { Country } from '@/core/model/records';
import type { Option } from '@/ui';

const byName = (one: Country, other: Country): number => (one.name === other.name ? 0 : one.name < other.name ? -1 : 1);

export const countryOptions = (countries: readonly Country[]): Option<string>[] =>
  countries.toSorted(byName).map(({ code, name }) => ({ value: code, label: name, flag: code, keywords: code }));
