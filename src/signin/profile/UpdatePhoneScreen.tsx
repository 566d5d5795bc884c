import { I18Text } from '@/ui';

export default function UpdatePhoneScreen() {
  return <I18Text text="Under construction" />;
}
