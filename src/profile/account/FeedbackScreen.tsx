import { MessageView, Screen } from '@/ui';

/** A form for remarks. */
export default function FeedbackScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
