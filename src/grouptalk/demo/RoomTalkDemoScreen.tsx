import { I18Text, Screen } from '@/ui';

/** What a group room is like. */
export default function RoomTalkDemoScreen() {
  return (
    <Screen>
      <I18Text text="Under construction." />
    </Screen>
  );
}
