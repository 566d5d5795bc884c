import { MessageView, Screen } from '@/ui';

/** Every lesson and every booking so far. */
export default function HistoryScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
