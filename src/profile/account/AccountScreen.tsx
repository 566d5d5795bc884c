import { MessageView, Screen } from '@/ui';

/** What the learner tells about themselves. */
export default function AccountScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
