import type { BankInfo, EwalletInfo, PurchasedPackage } from '@/core/model/paymentRecords';
import { moneyText } from '@/core/text';
import type { TranslationKey } from '@/i18n';

export interface Fact {
  tx: TranslationKey;
  value: string;
  /** What the bank's form takes; without it there is nothing to copy. */
  copy?: string;
}

type Amount = Pick<PurchasedPackage, 'amount' | 'currency'>;

/** What a transfer has to name, from whatever account to whatever account. */
function common({ account_number, content_transfer }: BankInfo | EwalletInfo, { amount, currency }: Amount): Fact[] {
  const money = moneyText(amount, currency);
  return [
    { tx: 'profile.purchasehistory.bank_account_id', value: account_number, copy: account_number },
    ...(money ? [{ tx: 'profile.purchasehistory.amount_money', value: money, copy: String(amount) } as const] : []),
    { tx: 'profile.purchasehistory.bank_transfer_description', value: content_transfer, copy: content_transfer },
  ];
}

export const bankFacts = (account: BankInfo, amount: Amount): Fact[] => [
  { tx: 'profile.purchasehistory.bank', value: account.bank },
  { tx: 'profile.purchasehistory.bank_account_name', value: account.account_name },
  ...(account.branch ? [{ tx: 'profile.purchasehistory.branch', value: account.branch } as const] : []),
  ...common(account, amount),
];

export const walletFacts = (account: EwalletInfo, amount: Amount): Fact[] => [
  { tx: 'profile.purchasehistory.ewallet', value: account.bank },
  { tx: 'profile.purchasehistory.bank_account_name', value: account.account_name },
  ...common(account, amount),
];
