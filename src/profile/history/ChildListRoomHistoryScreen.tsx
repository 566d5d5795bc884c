import { MessageView, Screen } from '@/ui';

/** The lessons alone, as an older page shows them. */
export default function ChildListRoomHistoryScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
