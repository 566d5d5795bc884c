import { MessageView, Screen } from '@/ui';

/** All conversations with friends. */
export default function ChatScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
