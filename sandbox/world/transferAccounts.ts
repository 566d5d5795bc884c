import type { BankInfo, EwalletInfo } from '../../src/core/model/records.ts';
import type { Whole } from '../library/Whole.ts';

const ACCOUNT_NAME = 'TAVO PRACTICE';

const BANKS = [
  { bank: 'Lotus Bank', account_number: '0011 2233 4455', branch: 'Hanoi', logo: 'lotus' },
  { bank: 'River Bank', account_number: '9900 8877 6655', branch: '', logo: 'river' },
];

/** The code of a purchase as the description of the transfer tells whose money it is. */
export const bankAccounts = (code: string, amount: number): Whole<BankInfo>[] =>
  BANKS.map(({ logo, ...account }) => {
    // Words that no bank's app takes for an order: nobody should send money because of a practice.
    const order = `Practice, no real transfer: ${account.bank}, ${account.account_number}, ${amount} VND, ${code}`;
    return {
      ...account,
      account_name: ACCOUNT_NAME,
      content_transfer: code,
      qr_url: `/images/qr/${encodeURIComponent(order)}.svg`,
      image_url: `/images/banks/${logo}.svg`,
    };
  });

export const momoAccount = (code: string, payment_url: string): EwalletInfo => ({
  type: 'momo',
  bank: 'MoMo',
  account_name: ACCOUNT_NAME,
  account_number: '0900 000 000',
  content_transfer: code,
  payment_url,
});
