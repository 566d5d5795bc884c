import { useRoomTalkChat } from '@/chat';
import { EVENT_EMITTER } from '@/core/events';
import { useTranslation } from '@/i18n';

import { BarButton } from './BarButton';

/** Opens the room's chat, and counts what has come since. */
export function ChatButton({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const chat = useRoomTalkChat();
  return (
    <BarButton
      icon="chat"
      accessibilityLabel={t('room.tab.chat')}
      count={chat?.messageCountBadge}
      disabled={disabled}
      onPress={() => EVENT_EMITTER.OPEN_MODAL_CHAT_IN_ROOM.emit()}
    />
  );
}
