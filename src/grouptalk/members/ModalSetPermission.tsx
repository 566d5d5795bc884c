import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EVENT_EMITTER } from '@/core/events';
import type { GroupMember } from '@/core/model/communityRoom';
import { useAppSelector } from '@/core/store/store';
import { Avatar, BottomSheet, type BottomSheetRef, CloseButton, I18Text, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';
import { useLast } from '@/ui/motion';

import { useGroupTalkSelectors } from '../roles';
import { canDirect } from './canDirect';
import { decide, type Decision, decisionsAbout } from './decisions';

/** What the host and the admins decide about a member. `EVENT_EMITTER.OPEN_MODAL_SET_PERMISSION` opens it. */
export function ModalSetPermission() {
  const sheet = useRef<BottomSheetRef>(null);
  const [opened, setOpened] = useState<GroupMember>();
  // In a low window the picture would push the buttons out of sight.
  const isLow = useIsLow();
  const { communityRoomId, isHost } = useGroupTalkSelectors();
  const speaker = useAppSelector(({ groupTalk }) => groupTalk.speakers.find(({ userId }) => userId === opened?.userId));
  useEffect(
    () =>
      EVENT_EMITTER.OPEN_MODAL_SET_PERMISSION.listen((member) => {
        setOpened(member);
        sheet.current?.present();
      }),
    [],
  );
  // The member may leave, or the learner lose the right to decide, while the sheet is open.
  const isOver = useAppSelector((state) => opened !== undefined && !canDirect(state, opened.userId));
  useEffect(() => {
    if (isOver) sheet.current?.dismiss();
  }, [isOver]);
  // Others may decide at the same time, so the record in the store counts. A closing sheet doesn't change any more.
  const member = speaker ?? opened;
  const isSpeaker = useLast(isOver ? undefined : speaker !== undefined) ?? false;
  const close = () => sheet.current?.dismiss();
  const choose = (decision: Decision) => {
    if (!member || !communityRoomId) return;
    close();
    decide(decision, communityRoomId, member.userId);
  };
  return (
    <BottomSheet ref={sheet} hasHandle={false} label={member?.name}>
      {member && (
        <View style={styles.content}>
          <CloseButton onPress={close} style={styles.close} />
          {!isLow && <Avatar uri={member.avatar} size={80} country={member.country} />}
          <I18Text text={member.name} role="heading" size="md" weight="bold" align="center" style={styles.name} />
          {decisionsAbout(member, isSpeaker, isHost).map((decision) => (
            <MainButton
              key={decision}
              tx={decision}
              look={decision === 'roomTalk.kickOut' ? 'warning' : 'quiet'}
              onPress={() => choose(decision)}
            />
          ))}
        </View>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: SPACE.dialog },
  close: { position: 'absolute', end: 16, top: 16, zIndex: 1 },
  name: { marginBottom: 8, paddingHorizontal: 32 },
});
