import { MessageView, Screen } from '@/ui';

/** The language that the app speaks. */
export default function LanguageScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
