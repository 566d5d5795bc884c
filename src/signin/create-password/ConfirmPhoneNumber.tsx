import { I18Text } from '@/ui';

export default function ConfirmPhoneNumber() {
  return <I18Text text="Under construction" />;
}
