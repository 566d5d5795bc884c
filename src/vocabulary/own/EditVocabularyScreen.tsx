import { MessageView, Screen } from '@/ui';

export const EditVocabularyScreen = () => (
  <Screen safeAreaEdges={['top', 'bottom']}>
    <MessageView icon="tavofighting" text="Under construction." />
  </Screen>
);
