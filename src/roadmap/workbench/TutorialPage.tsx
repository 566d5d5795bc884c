import { useEffect } from 'react';

import { MQTTTopic, useMQTT } from '@/realtime';
import { FailureView, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { BlockTutorialComponent } from '../home/tutorial/BlockTutorialComponent';
import { reloadGuide, useGuide } from '../home/tutorial/guideQuery';

/** The guide for new learners, as the service has it for this one. */
export default function TutorialPage() {
  const events = useMQTT();
  const { data: config, isLoadingError } = useGuide();
  useEffect(() => events.on(MQTTTopic.uiBlockChanged, () => void reloadGuide()), [events]);
  return (
    <Screen preset="scroll" safeAreaEdges={['bottom']} backgroundColor={COLOR.background[500]}>
      {isLoadingError ? (
        <FailureView onRetry={() => void reloadGuide()} />
      ) : (
        <BlockTutorialComponent config={config ?? undefined} />
      )}
    </Screen>
  );
}
