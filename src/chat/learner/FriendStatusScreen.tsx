import { MessageView, Screen } from '@/ui';

/** Another learner's page. */
export default function FriendStatusScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
