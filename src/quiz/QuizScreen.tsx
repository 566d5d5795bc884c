import { MessageView, Screen } from '@/ui';

/** The quiz of a lesson. */
export default function QuizScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
