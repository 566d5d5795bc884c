import { MessageView, Screen } from '@/ui';

/** The learner's friends, and who wants to become one. */
export default function FriendScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
