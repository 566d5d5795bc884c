import { isLongEnough, regextEmail } from '@/core/text';

export const SHORTEST_NUMBER = 9;

export interface Entered {
  isPhone: boolean;
  phone: string;
  email: string;
  password: string;
}

export const canContinue = ({ isPhone, phone, email, password }: Entered): boolean =>
  (isPhone ? phone.length >= SHORTEST_NUMBER : email.includes('@')) && isLongEnough(password);

/** What is wrong with an address, in the service's own words; nothing when it is fine. */
export const emailProblem = (email: string): string | undefined =>
  email.search(regextEmail) === 0 ? undefined : 'Invalid email address';
