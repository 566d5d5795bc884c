import type { PhoneCodes } from './types';

const missing = async (): Promise<never> => {
  throw new Error('Under construction');
};

export const phoneCodes: PhoneCodes = { send: missing, confirm: missing };
