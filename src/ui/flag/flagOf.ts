/** A browser fetches each flag when it is first shown. */
export const flagOf = (country: string): { uri: string } | undefined =>
  /^[a-z]{2}$/i.test(country) ? { uri: `/flags/${country.toLowerCase()}.svg` } : undefined;
