/** Numbers are typed with a 0 in front, which goes when a country's code takes its place. */
export const withoutZero = (phone: string): string => phone.replace(/^0/, '');

export const internationalNumber = (code: string, phone: string): string => code + withoutZero(phone);
