import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';

import type { ServerChatMessage } from '@/core/model/socialRecords';
import { $toash, shownToast } from '@/core/notices';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { openModals } from '@/ui/overlay/openModals';

const SHOWS_FOR_MS = 8000;
const GAP = 16;

const hide = (): void => {
  if (shownToast.get()?.type === 'chat') $toash.hide();
};

/**
 * Shows what somebody has written, above the button that the learner may be about to talk with. It covers no dialog:
 * the chat, to which it leads, is out of reach there.
 */
export function useChatToast(
  message: ServerChatMessage | undefined,
  button: RefObject<HostInstance | null>,
  openChat: () => void,
): void {
  const { height } = useScreenSize();
  useEffect(() => {
    if (!message || openModals.get().length > 0) return;
    const { name, avatar } = message.sender;
    $toash.show({
      type: 'chat',
      text1: `${name}:`,
      text2: message.message,
      visibilityTime: SHOWS_FOR_MS,
      position: 'bottom',
      bottomOffset: height - (button.current?.getBoundingClientRect().top ?? height) + GAP,
      props: { name, avatar },
      onPress() {
        $toash.hide();
        openChat();
      },
    });
    const stop = openModals.subscribe(hide);
    return () => {
      stop();
      hide();
    };
    // Only another message is worth another toast.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [message]);
}
