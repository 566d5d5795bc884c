import { I18Text } from '@/ui';

export default function GetStartedVNMain() {
  return <I18Text text="Under construction" />;
}
