import { I18Text } from '@/ui';

export default function ForgotPasswordScreen() {
  return <I18Text text="Under construction" />;
}
