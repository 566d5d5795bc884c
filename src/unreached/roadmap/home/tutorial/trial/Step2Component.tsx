/*
 * Frames the second and last step of the guide and picks its content by the registration status in
 * the config. The component keeps no state: after a request the intro view calls back for a
 * reload, and a config with a new status then brings another view.
 */
import { StyleSheet, View } from 'react-native';

import type { TutorialBlockConfig } from '@/core/model/topicRecords';

import { GuideStep } from '../GuideStep';
import { Step2CanBookView } from './Step2CanBookView';
import { Step2ContactedView } from './Step2ContactedView';
import { Step2HaveTopicView } from './Step2HaveTopicView';
import { Step2IntroView } from './Step2IntroView';
import { Step2RegisteredView } from './Step2RegisteredView';
import { TrialTitle } from './TrialTitle';

interface Step2ComponentProps {
  /**
   * Needed by the intro view alone, which finds the teachers' position in it.
   */
  condition: string;
  config: TutorialBlockConfig;
  /**
   * The intro view awaits this once its request has succeeded.
   */
  callBackReloadUiBlock: () => Promise<void>;
}

/**
 * The values of registration_status that have a view of their own.
 */
const TrialStatus = { REGISTERED: 2, BOOKED: 3, WILL_CALL: 4, CAN_BOOK: 5 } as const;

/** Where the app knows no other state, the lesson is still on offer. */
function TrialState({ condition, config, callBackReloadUiBlock }: Step2ComponentProps) {
  switch (config.registration_status) {
    case TrialStatus.REGISTERED:
      return <Step2RegisteredView />;
    case TrialStatus.BOOKED:
      return <Step2HaveTopicView topic={config.topic_registration} />;
    case TrialStatus.WILL_CALL:
      return <Step2ContactedView />;
    case TrialStatus.CAN_BOOK:
      return <Step2CanBookView config={config} />;
    // A status of 1 lands here, and so does a missing one.
    default:
      return <Step2IntroView condition={condition} onAsked={callBackReloadUiBlock} />;
  }
}

/** Offers a free lesson, and then follows it. */
export const Step2Component = (props: Step2ComponentProps) => (
  <GuideStep number={2} title={<TrialTitle />} isLast>
    <View style={styles.state}>
      <TrialState {...props} />
    </View>
  </GuideStep>
);

const styles = StyleSheet.create({
  state: { gap: 12, paddingTop: 12 },
});
