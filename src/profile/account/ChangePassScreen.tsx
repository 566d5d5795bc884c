import { MessageView, Screen } from '@/ui';

/** A new password in place of the old one. */
export default function ChangePassScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
