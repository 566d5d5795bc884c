import { I18Text } from '@/ui';

export default function ResetPassScreen() {
  return <I18Text text="Under construction" />;
}
