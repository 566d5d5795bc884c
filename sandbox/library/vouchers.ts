interface Voucher {
  /** Off the price: per cent in dong, whole dollars abroad, where the app names the value in dollars. */
  value: number;
  /** The only package that it is for. */
  planId?: number;
  end?: 'expired' | 'used up';
}

/** By code, in capitals. */
export const VOUCHERS: Record<string, Voucher> = {
  WELCOME: { value: 10 },
  TAVO20: { value: 20 },
  HALFYEAR: { value: 30, planId: 13 },
  SUMMER: { value: 30, end: 'expired' },
  FIRST100: { value: 50, end: 'used up' },
};
