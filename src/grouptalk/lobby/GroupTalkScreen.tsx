import { I18Text, Screen } from '@/ui';

/** The lobby: group rooms to enter, and one of the learner's own to open. */
export default function GroupTalkScreen() {
  return (
    <Screen>
      <I18Text text="Under construction." />
    </Screen>
  );
}
