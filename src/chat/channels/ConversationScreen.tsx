import { MessageView, Screen } from '@/ui';

/** One conversation. */
export default function ConversationScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
