import { MessageView, Screen } from '@/ui';

export const LearnNewVocabScreen = () => (
  <Screen safeAreaEdges={['top', 'bottom']}>
    <MessageView icon="tavofighting" text="Under construction." />
  </Screen>
);
