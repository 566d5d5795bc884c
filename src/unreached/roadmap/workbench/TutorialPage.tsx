import { useEffect } from 'react';

import { MQTTTopic, useMQTT } from '@/realtime';
import { FailureView, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { BlockTutorialComponent } from '../home/tutorial/BlockTutorialComponent';
import { reloadGuide, useGuide } from '../home/tutorial/guideQuery';

/** What fails is to be seen on the page, or is made up for by the next event. */
const refresh = () => void reloadGuide().catch(() => undefined);

/** The guide for new learners, as the service has it for this one. */
export default function TutorialPage() {
  const events = useMQTT();
  const { data: config, error, isLoadingError } = useGuide();
  useEffect(() => events.on(MQTTTopic.uiBlockChanged, refresh), [events]);
  useEffect(() => (isLoadingError ? events.on(MQTTTopic.connected, refresh) : undefined), [events, isLoadingError]);
  return (
    <Screen preset="scroll" safeAreaEdges={['bottom']} backgroundColor={COLOR.background[500]}>
      {isLoadingError ? (
        <FailureView error={error} onRetry={refresh} />
      ) : (
        <BlockTutorialComponent config={config ?? undefined} />
      )}
    </Screen>
  );
}
