import { MessageView, Screen } from '@/ui';

export const PracticeResultScreen = () => (
  <Screen safeAreaEdges={['top', 'bottom']}>
    <MessageView icon="tavofighting" text="Under construction." />
  </Screen>
);
