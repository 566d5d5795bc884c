import { MessageView, Screen } from '@/ui';

/** The older menu's own page for the language. */
export default function SelectLanguageScreen() {
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <MessageView icon="tavofighting" text="Under construction." />
    </Screen>
  );
}
