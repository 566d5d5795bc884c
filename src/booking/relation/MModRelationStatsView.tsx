/*
 * Shows a teacher's follower count and the buttons that fit how the learner stands to them. The
 * relation comes from the store, `relationButtons` picks the names of the buttons, and a table
 * turns names into elements. Adding a favourite and unblocking run at once, while blocking and
 * removing go through the question sheet that is drawn along with them.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useModStatsById } from '@/core/store/accessors';
import { useIsTrialLesson } from '@/core/store/trialLessonContext';
import { useTask } from '@/core/useTask';
import { I18TextMarkdown, PillButton, TapShield } from '@/ui';

import { type RelationButton, relationButtons } from './relationButtons';
import { RelationConfirmModal, type RelationConfirmRef } from './RelationConfirmModal';
import { favourite, unblock } from './relationship';
import { useTrialChoice } from './useTrialChoice';

/** How many learners follow a teacher, and what this one can do about them. */
export function MModRelationStatsView({ mod }: { mod: ModeratorSummary }) {
  // Both values are looked up by id, so they follow the store; a `status` that came with `mod`
  // isn't used here.
  const { favorite_status, user_favorite_count } = useModStatsById(mod.id);
  const confirm = useRef<RelationConfirmRef>(null);
  const { isTrialLesson } = useIsTrialLesson();
  const trial = useTrialChoice(mod);
  // The step is handed in with each run, so favourite and unblock share one task and one `isBusy`.
  const { isBusy, run } = useTask((step: typeof favourite) => step(mod.id));

  // Every element is made on each render, but only those named in `shown` are placed. The `Record`
  // type demands an entry here for each name that is added to `RelationButton`.
  const buttons: Record<RelationButton, ReactNode> = {
    favorite: <PillButton tx="relation.favorite" isLoading={isBusy} onPress={() => void run(favourite)} />,
    favorited: (
      <PillButton tx="relation.favorited" look="tinted" onPress={() => confirm.current?.onShow('remove', mod)} />
    ),
    block: (
      <PillButton
        tx="relation.block"
        icon="blockMod"
        look="quiet"
        onPress={() => confirm.current?.onShow('block', mod)}
      />
    ),
    unblock: <PillButton tx="relation.unblock" look="blue" isLoading={isBusy} onPress={() => void run(unblock)} />,
    trial: trial.isHeldAtOnce ? (
      <PillButton tx="common.choose_a_teacher" isLoading={trial.isBusy} onPress={trial.choose} />
    ) : (
      <PillButton tx="registerInfo.buttonTrial" look="filled" onPress={trial.choose} />
    ),
  };
  // `isHeldAtOnce` counts twice: it goes into the choice of buttons, and above it decides which
  // look the trial button has, where only the one for a lesson held at once shows that it is busy.
  const shown = relationButtons(favorite_status, { isTrialLesson, isStarter: trial.isHeldAtOnce });
  return (
    <View style={styles.block}>
      <I18TextMarkdown tx="relation.followers" txOptions={{ number: user_favorite_count }} sizes={{ body: 'sm' }} />
      <View style={styles.buttons}>
        {shown.map((button) => (
          <View key={button}>{buttons[button]}</View>
        ))}
      </View>
      <TapShield of={favorite_status} />
      <RelationConfirmModal ref={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
