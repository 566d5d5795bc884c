import { I18Text } from '@/ui';
import { INK } from '@/ui/theme';

interface TransactionCodeProps {
  code: string;
  /** In place of the one in the learner's language. */
  label?: string;
  align?: 'center';
}

/** By this a purchase is known to the bank and to the team. */
export const TransactionCode = ({ code, label, align }: TransactionCodeProps) => (
  <I18Text align={align}>
    <I18Text tx={label ? undefined : 'profile.purchasehistory.payment_transaction_id_format'} text={label} />{' '}
    <I18Text text={code} weight="medium" color={INK.orange} selectable />
  </I18Text>
);
