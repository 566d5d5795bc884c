import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { $toash } from '@/core/notices';
import { useCached } from '@/core/queries/useCached';
import { createFeedbackAction } from '@/core/store/groupTalk/actions';
import { GroupTalkAction } from '@/core/store/groupTalk/groupTalkSlice';
import { store, useAppSelector } from '@/core/store/store';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { StarRating } from '@/room';
import { AModal, I18Text, MainButton, TextField } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { ratingOf } from './rating';

fetchIcons('starfull', 'starempty');

/** How the room was that the learner has left. It shows when the service asks for it. */
export function ModalFeedback() {
  const { t } = useTranslation();
  const { isNeedShowFeedback, communityRoomId } = useAppSelector(({ groupTalk }) => groupTalk.needShowFeedback);
  const roomId = isNeedShowFeedback ? communityRoomId : undefined;
  const close = () => void store.dispatch(GroupTalkAction.resetNeedShowFeedback());
  return (
    <AModal
      isShow={roomId !== undefined}
      position="center"
      label={t('groupTalkTab.titleRateRoom')}
      containerStyle={styles.card}
      onDismiss={close}
    >
      {roomId !== undefined && <Form key={roomId} roomId={roomId} onSent={close} />}
    </AModal>
  );
}

/** What a room can be rated by. */
const useGetFeedbacks = () =>
  useCached({
    queryKey: ['GET_FEEDBACKS_GROUP_TALK'],
    queryFn: async () => expectSuccess(await api.groupTalk.getFeedbacks()),
  });

function Form({ roomId, onSent }: { roomId: string; onSent: () => void }) {
  const criteria = useGetFeedbacks();
  const [stars, setStars] = useState(0);
  const [comment, setComment] = useState('');
  // The store tells failures, and what was typed stays for another try.
  const { isBusy, run } = useTask(
    async () => {
      const { data } = criteria.data ?? (await criteria.refetch()).data ?? {};
      const rating = ratingOf(data ?? [], stars, comment);
      if (!rating) return $toash.show({ type: 'error', text1: 'Error criterion id' });
      await store.dispatch(createFeedbackAction({ room_id: roomId, rate_detail: [rating] }));
      onSent();
    },
    () => undefined,
  );
  return (
    <View style={styles.form}>
      <I18Text tx="groupTalkTab.titleRateRoom" role="heading" size="lg" weight="bold" align="center" />
      <StarRating label="groupTalkTab.titleRateRoom" score={stars} onRatingChange={setStars} />
      <TextField
        placeholderTx="groupTalkTab.EnterComment"
        autoCapitalize="sentences"
        autoCorrect
        value={comment}
        onChangeText={setComment}
      />
      <MainButton tx="groupTalkTab.buttonSubmit" isLoading={isBusy} onPress={() => void run()} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 420, maxWidth: '92%', backgroundColor: COLOR.white },
  form: { alignSelf: 'stretch', gap: SPACE.blocks, padding: SPACE.dialog },
});
