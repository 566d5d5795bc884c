import { MessageView, Screen } from '@/ui';

export const AddVocabularyScreen = () => (
  <Screen safeAreaEdges={['top', 'bottom']}>
    <MessageView icon="tavofighting" text="Under construction." />
  </Screen>
);
