import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EVENT_EMITTER, type KickRequest } from '@/core/events';
import { $loading } from '@/core/notices';
import { kickMemberAction } from '@/core/store/groupTalk/actions';
import { store, useAppSelector } from '@/core/store/store';
import { useTranslation } from '@/i18n';
import { AModal, MainButton } from '@/ui';
import { fetchIcons } from '@/ui/icons';
import { COLOR } from '@/ui/theme';

import { Notice } from '../Notice';

fetchIcons('tavoKick');

const QUESTION = 'roomTalk.topic.confirmKicked';
const NEWS = 'roomTalk.topic.desKicked';

async function kick({ communityRoomId, userId }: KickRequest): Promise<void> {
  $loading.show();
  // The store tells failures.
  await store.dispatch(kickMemberAction({ communityRoomId, targetUserId: userId })).catch(() => undefined);
  $loading.hide();
}

/** Asks before somebody is removed, and tells a learner who was. `EVENT_EMITTER.OPEN_MODAL_KICKED_USER` opens it. */
export function ModalKickedUser() {
  const { t } = useTranslation();
  const [shown, setShown] = useState<{ request?: KickRequest }>();
  useEffect(() => EVENT_EMITTER.OPEN_MODAL_KICKED_USER.listen((request) => setShown({ request })), []);
  // When the learner leaves the room, the question closes. The news that they were removed stays.
  const roomId = useAppSelector(({ groupTalk }) => groupTalk.infoRoom?.room.id);
  useEffect(() => setShown((last) => (last?.request ? undefined : last)), [roomId]);

  const close = () => setShown(undefined);
  const request = shown?.request;
  const text = request ? QUESTION : NEWS;
  const confirm = (wanted: KickRequest) => {
    close();
    void kick(wanted);
  };
  return (
    <AModal
      isShow={shown !== undefined}
      position="center"
      label={t(text)}
      containerStyle={styles.card}
      onDismiss={close}
    >
      {shown && (
        <Notice icon="tavoKick" text={{ tx: text }}>
          {request ? (
            <View style={styles.buttons}>
              <MainButton tx="common.cancel" look="quiet" onPress={close} style={styles.button} />
              <MainButton label="Kick" look="danger" onPress={() => confirm(request)} style={styles.button} />
            </View>
          ) : (
            <MainButton tx="daily.iUnderstand" onPress={close} />
          )}
        </Notice>
      )}
    </AModal>
  );
}

const styles = StyleSheet.create({
  card: { width: 400, maxWidth: '92%', backgroundColor: COLOR.white },
  buttons: { flexDirection: 'row', gap: 12, alignSelf: 'stretch' },
  button: { flex: 1, minWidth: 0 },
});
