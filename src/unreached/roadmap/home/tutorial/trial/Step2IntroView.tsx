/*
 * Presents the free lesson with two promises, the suggested teachers and two buttons, one to
 * register and one to ask for more information. Both buttons run the same task, which remembers
 * the choice, tracks the click, sends the request and then waits for onAsked. The parent uses that
 * last call to fetch the guide again, which can replace this view.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { useTask } from '@/core/useTask';
import { write } from '@/core/write';
import type { TranslationKey } from '@/i18n';
import { TrackingEvents, TrackingService } from '@/shell/tracking';
import { I18Text, Icon, PillButton } from '@/ui';

import { guideStyles } from '../guideStyles';
import { ListModTutorialComponent } from './ListModTutorialComponent';
import { useSuggestedTeachers } from './useSuggestedTeachers';

const PROMISES: TranslationKey[] = ['common.tutorialDes1', 'common.tutorialDes2'];

/**
 * The keys are also the type of a wish, so the buttons below can name only a request that exists
 * here.
 */
const REQUESTS = {
  register: write(() => api.tutorial.updateDemoClass('register_guide_v2'), 'repeat'),
  contact: write(() => api.tutorial.updateLearningState(2), 'repeat'),
};

interface Step2IntroViewProps {
  condition: string;
  /** The learner has asked for something. */
  onAsked: () => Promise<void>;
}

/** The offer of a free lesson, and of a call for those who want to know more first. */
export function Step2IntroView({ condition, onAsked }: Step2IntroViewProps) {
  // Undefined passes the check for length 0 below and shows placeholders; only an empty list
  // removes the grid.
  const teachers = useSuggestedTeachers(condition);
  // It is not cleared when the task ends, so it tells which button was pressed last and means
  // nothing without isBusy.
  const [wish, setWish] = useState<keyof typeof REQUESTS>();
  const { isBusy, run } = useTask(async (next: keyof typeof REQUESTS) => {
    setWish(next);
    void TrackingService.marketing(TrackingEvents.Engage_testclass_click);
    await REQUESTS[next]();
    // Reached only if the request succeeded: when that throws, there is no reload.
    await onAsked();
  });
  // While one request runs both buttons are disabled, so the other cannot be sent beside it, but
  // only the pressed one shows that it is loading.
  const button = (next: keyof typeof REQUESTS) => ({
    disabled: isBusy,
    isLoading: isBusy && wish === next,
    onPress: () => void run(next),
  });
  return (
    <>
      {PROMISES.map((tx) => (
        <View key={tx} style={styles.promise}>
          <Icon icon="icaccept" size={20} />
          <I18Text tx={tx} style={styles.text} />
        </View>
      ))}
      <View style={guideStyles.card}>
        {teachers?.length !== 0 && <ListModTutorialComponent mods={teachers} />}
        <View style={styles.buttons}>
          <PillButton tx="common.get_free_trial_class" {...button('register')} style={styles.button} />
          <PillButton
            tx="common.i_need_further_information"
            look="plain"
            {...button('contact')}
            style={styles.button}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  promise: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
  buttons: { gap: 4, marginBottom: -8 },
  button: { minHeight: 44, borderRadius: 22 },
});
