import { MessageView, Screen } from '@/ui';

export const PracticeVocabScreen = () => (
  <Screen safeAreaEdges={['top', 'bottom']}>
    <MessageView icon="tavofighting" text="Under construction." />
  </Screen>
);
