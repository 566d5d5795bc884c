import { isLongEnough } from '@/core/text';

export interface Typed {
  isPhone: boolean;
  phone: string;
  email: string;
  password: string;
}

export const isComplete = ({ isPhone, phone, email, password }: Typed): boolean =>
  (isPhone ? phone !== '' : email.includes('@')) && isLongEnough(password);
