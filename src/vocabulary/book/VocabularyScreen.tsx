import { MessageView, Screen } from '@/ui';

export const VocabularyScreen = () => (
  <Screen safeAreaEdges={['top', 'bottom']}>
    <MessageView icon="tavofighting" text="Under construction." />
  </Screen>
);
