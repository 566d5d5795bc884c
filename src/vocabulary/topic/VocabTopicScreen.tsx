import { MessageView, Screen } from '@/ui';

export const VocabTopicScreen = () => (
  <Screen safeAreaEdges={['top', 'bottom']}>
    <MessageView icon="tavofighting" text="Under construction." />
  </Screen>
);
