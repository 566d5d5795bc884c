import { useEffect, useRef } from 'react';

import { GroupRoomChat, useRoomTalkChat } from '@/chat';
import { EVENT_EMITTER } from '@/core/events';
import { BottomSheet, type BottomSheetRef, SheetHeader } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

import { roomEvents } from '../services';

/** The room's chat. `EVENT_EMITTER.OPEN_MODAL_CHAT_IN_ROOM` opens it. */
export function ModalChatInRoom() {
  const sheet = useRef<BottomSheetRef>(null);
  useEffect(() => {
    // The chat's code is here before the first press on a message.
    void GroupRoomChat.fetch();
    return EVENT_EMITTER.OPEN_MODAL_CHAT_IN_ROOM.listen(() => sheet.current?.present());
  }, []);
  return (
    <BottomSheet ref={sheet} height={isTablet ? 0.95 : 0.8} pulledBy="handle">
      <Reader />
      <SheetHeader icon="chatTab" text="CHAT" onClose={() => sheet.current?.dismiss()} />
      <GroupRoomChat />
    </BottomSheet>
  );
}

/** While the chat is open, its messages are neither counted nor shown as toasts. */
function Reader(): null {
  const chat = useRoomTalkChat();
  const count = chat?.messageCountBadge;
  useEffect(() => chat?.setMessageCountBadge(0), [chat, count]);
  useEffect(() => {
    roomEvents.chat.setReading(true);
    return () => roomEvents.chat.setReading(false);
  }, []);
  return null;
}
