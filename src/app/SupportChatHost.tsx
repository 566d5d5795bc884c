import { useStateOf } from '@/core/State';
import { closeSupport, supportRequest } from '@/shell/support';
import { lazyView } from '@/ui/lazyView';

/** Also who has lost the network may want help. */
const ChatSupportModal = lazyView(() => import('@/chat/support/ChatSupportModal'), { isAhead: true });

/** The support chat, once for the whole app. */
export function SupportChatHost() {
  const isOpen = useStateOf(supportRequest) !== undefined;
  return isOpen && <ChatSupportModal visible onDismiss={closeSupport} />;
}
