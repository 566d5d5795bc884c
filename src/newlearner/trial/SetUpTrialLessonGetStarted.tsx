import { SetUpLessonStep } from '@/core/store/trialLessonContext';
import { Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { ConfirmSelect } from '../confirm/ConfirmSelect';
import { SelectTeacher } from './SelectTeacher';
import { SelectTopic } from './SelectTopic';
import { SetUpTrialLessonProvider } from './SetUpTrialLessonProvider';

/** The same steps inside a tab, for who has no lesson there yet. */
const SetUpTrialLessonGetStarted = () => (
  <SetUpTrialLessonProvider start={SetUpLessonStep.StepOne}>
    <Screen backgroundColor={COLOR.background[500]}>
      <SelectTopic />
      <SelectTeacher isBack />
      <ConfirmSelect isBack />
    </Screen>
  </SetUpTrialLessonProvider>
);
export default SetUpTrialLessonGetStarted;
