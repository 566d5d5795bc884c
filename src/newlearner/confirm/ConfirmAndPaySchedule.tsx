import { I18Text } from '@/ui';

export default function ConfirmAndPaySchedule() {
  return <I18Text text="Under construction" />;
}
