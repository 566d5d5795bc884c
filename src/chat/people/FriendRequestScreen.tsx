import { MessageView, Screen } from '@/ui';

/** Whom the learner has asked to be friends. */
export default function FriendRequestScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
