import { I18Text } from '@/ui';

export default function GlobalAfterScheduleTopicView() {
  return <I18Text text="Under construction" />;
}
