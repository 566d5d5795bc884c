/** "84" and the nine digits of a Vietnamese number. */
const LENGTH_WITH_CODE = 11;

/** The number without the country code that seems to have been typed with it; nothing when there is none. */
export const withoutCountryCode = (phone: string): string | undefined =>
  phone.length >= LENGTH_WITH_CODE && phone.startsWith('84') ? phone.slice(2, LENGTH_WITH_CODE) : undefined;
