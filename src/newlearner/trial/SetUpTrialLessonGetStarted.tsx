import { I18Text } from '@/ui';

export default function SetUpTrialLessonGetStarted() {
  return <I18Text text="Under construction" />;
}
