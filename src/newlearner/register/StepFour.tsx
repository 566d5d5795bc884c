import { MainButton } from '@/ui';

/** Greets a newcomer who has answered all questions, and offers the first lesson. */
export const StepFour = ({ onPress }: { onPress: () => void }) => (
  <MainButton tx="registerInfo.buttonComplete" onPress={onPress} />
);
