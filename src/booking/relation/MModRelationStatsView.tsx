import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { EFavoriteStatus } from '@/core/model/enums';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import type { ModeratorRelation } from '@/core/model/socialRecords';
import { useIsTrialLesson } from '@/core/store/trialLessonContext';
import { useIsTrialVietNamUser } from '@/core/store/segments';
import { useTask } from '@/core/useTask';
import { I18TextMarkdown, PillButton, TapShield } from '@/ui';

import { type RelationButton, relationButtons } from './relationButtons';
import { RelationConfirmModal, type RelationConfirmRef } from './RelationConfirmModal';
import { useTrialChoice } from './useTrialChoice';

interface MModRelationStatsViewProps {
  stats?: ModeratorRelation;
  mod: ModeratorSummary;
  onUpdate: (status: EFavoriteStatus) => void;
}

/** How many learners follow a teacher, and what this one can do about them. */
export function MModRelationStatsView({ stats, mod, onUpdate }: MModRelationStatsViewProps) {
  const confirm = useRef<RelationConfirmRef>(null);
  const { isTrialLesson } = useIsTrialLesson();
  const isStarter = useIsTrialVietNamUser();
  const choose = useTrialChoice(mod);
  const { isBusy, run } = useTask(async (status: typeof EFavoriteStatus.FAVORITE | typeof EFavoriteStatus.NONE) => {
    const send = status === EFavoriteStatus.FAVORITE ? api.relation.favoriteMod : api.relation.unblockMod;
    expectSuccess(await send(mod.id));
    onUpdate(status);
  });

  const buttons: Record<RelationButton, ReactNode> = {
    favorite: (
      <PillButton tx="relation.favorite" isLoading={isBusy} onPress={() => void run(EFavoriteStatus.FAVORITE)} />
    ),
    favorited: (
      <PillButton
        tx="relation.favorited"
        look="tinted"
        onPress={() => confirm.current?.onShow(EFavoriteStatus.NONE)}
      />
    ),
    block: (
      <PillButton
        tx="relation.block"
        icon="blockMod"
        look="quiet"
        onPress={() => confirm.current?.onShow(EFavoriteStatus.BLOCK)}
      />
    ),
    unblock: (
      <PillButton
        tx="relation.unblock"
        look="blue"
        isLoading={isBusy}
        onPress={() => void run(EFavoriteStatus.NONE)}
      />
    ),
    trial: isStarter ? (
      <PillButton tx="common.choose_a_teacher" onPress={choose} />
    ) : (
      <PillButton tx="registerInfo.buttonTrial" look="filled" onPress={choose} />
    ),
  };
  const { favorite_status = EFavoriteStatus.NONE, user_favorite_count = 0 } = stats ?? {};
  const shown = relationButtons(favorite_status, { isTrialLesson, isStarter });
  return (
    <View style={styles.block}>
      <I18TextMarkdown tx="relation.followers" txOptions={{ number: user_favorite_count }} sizes={{ body: 'sm' }} />
      <View style={styles.buttons}>
        {shown.map((button) => (
          <View key={button}>{buttons[button]}</View>
        ))}
      </View>
      <TapShield of={favorite_status} />
      <RelationConfirmModal ref={confirm} mod={mod} onUpdated={onUpdate} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
