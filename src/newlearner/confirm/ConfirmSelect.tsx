import { I18Text } from '@/ui';

/** The third step from abroad: what was chosen, and the payment. */
export const ConfirmSelect = ({ isBack = false }: { isBack?: boolean }) => (
  <I18Text text={`Under construction ${isBack}`} />
);
