import { I18Text, Screen } from '@/ui';

/** A group room. */
export default function RoomTalkScreen() {
  return (
    <Screen>
      <I18Text text="Under construction." />
    </Screen>
  );
}
