import { MessageView, Screen } from '@/ui';

/** Invites friends by the learner's code. */
export default function ReferalScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
