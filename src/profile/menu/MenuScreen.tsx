import { MessageView, Screen } from '@/ui';

/** An older menu: the language, and the way out. */
export default function MenuScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
