import type { TrialRegistration } from '@/core/model/topicRecords';

import { ConfirmSelectVN } from '../confirm/ConfirmSelectVN';
import { StepFive } from '../register/StepFive';
import { SetUpPages } from './SetUpPages';

/** The first lesson of a newcomer from Vietnam: a topic and a teacher. The team agrees on the time by phone. */
const SetUpTrialVNLesson = ({ info }: { info?: TrialRegistration }) => (
  <SetUpPages greeting={(start) => <StepFive onPress={start} />} isChosen={info !== undefined}>
    <ConfirmSelectVN info={info} />
  </SetUpPages>
);
export default SetUpTrialVNLesson;
