import { I18Text } from '@/ui';

export default function ConfirmOTP() {
  return <I18Text text="Under construction" />;
}
