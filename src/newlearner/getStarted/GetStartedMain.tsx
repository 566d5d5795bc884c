import { I18Text } from '@/ui';

export default function GetStartedMain() {
  return <I18Text text="Under construction" />;
}
