import { useClosePage } from '@/shell/router';
import { CloseButton, Screen } from '@/ui';

/** Under construction: a recorded lesson, to see how one goes. */
export default function RoomDemo() {
  return (
    <Screen safeAreaEdges={['top']}>
      <CloseButton onPress={useClosePage()} />
    </Screen>
  );
}
