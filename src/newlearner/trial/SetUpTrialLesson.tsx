import { I18Text } from '@/ui';

export default function SetUpTrialLesson() {
  return <I18Text text="Under construction" />;
}
