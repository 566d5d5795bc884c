import { ConfirmSelect } from '../confirm/ConfirmSelect';
import { StepFour } from '../register/StepFour';
import { SetUpPages } from './SetUpPages';

/** The first lesson of a newcomer from abroad: a topic, a teacher, a time, and the payment. */
const SetUpTrialLesson = () => (
  <SetUpPages greeting={(start) => <StepFour onPress={start} />} canReturn>
    <ConfirmSelect />
  </SetUpPages>
);
export default SetUpTrialLesson;
