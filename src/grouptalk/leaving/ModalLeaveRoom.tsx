import type { Ref } from 'react';

import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, MainButton, useSheet } from '@/ui';
import { fetchIcons } from '@/ui/icons';

import { Notice } from '../Notice';
import { useGroupTalkSelectors } from '../roles';
import { leave } from './leave';

// The learner may leave because the network has gone: the picture has to be here before.
fetchIcons('tavoLeave');

/** Asks before the learner leaves; the host can end the room for everybody. */
export function ModalLeaveRoom({ ref }: { ref: Ref<BottomSheetRef> }) {
  const { t } = useTranslation();
  const sheet = useSheet(ref);
  const { isHost } = useGroupTalkSelectors();
  const close = () => sheet.current?.dismiss();
  const goWith = (endRoom: boolean) => () => {
    close();
    leave(endRoom);
  };
  return (
    <BottomSheet ref={sheet} hasHandle={false} label={t('groupTalkTab.leaveRoom')}>
      <Notice icon="tavoLeave" title="groupTalkTab.leaveRoom" text={{ tx: 'roomTalk.leaveRoomDes' }}>
        <MainButton tx="groupTalkTab.stayInRoom" onPress={close} />
        <MainButton tx="groupTalkTab.leave_room_action_confirm" look="quiet" onPress={goWith(false)} />
        {isHost && (
          <MainButton
            tx="groupTalkTab.leave_end_room_action_confirm"
            look="danger"
            testID="leave_end_room_action_confirm"
            onPress={goWith(true)}
          />
        )}
      </Notice>
    </BottomSheet>
  );
}
