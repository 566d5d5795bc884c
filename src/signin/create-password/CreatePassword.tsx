import { I18Text } from '@/ui';

export default function CreatePassword() {
  return <I18Text text="Under construction" />;
}
