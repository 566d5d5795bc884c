/*
 * Shows the chat of the room that `useRoom` currently gives, in a sheet that follows `visible`.
 * `RoomTalk` keys its provider by the id, so another room starts with a fresh chat.
 */
import { useTranslation } from '@/i18n';
import { useRoom } from '@/realtime';
import { BottomSheet, useShownSheet } from '@/ui';

import RoomTalk from './RoomTalk';

interface RoomChatModalProps {
  visible: boolean;
  onDismiss: () => void;
}

/** The current lesson's chat in a sheet. */
export default function RoomChatModal({ visible, onDismiss }: RoomChatModalProps) {
  const { t } = useTranslation();
  const { room } = useRoom();
  const sheet = useShownSheet(visible);
  return (
    <BottomSheet ref={sheet} height={0.9} pulledBy="handle" label={t('room.tab.chat')} onDismiss={onDismiss}>
      <RoomTalk roomId={room?.id ?? ''} />
    </BottomSheet>
  );
}
