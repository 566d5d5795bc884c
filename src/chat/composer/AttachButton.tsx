import { $toash } from '@/core/notices';
import { useTranslation } from '@/i18n';
import { useChat } from '@/realtime';
import { RoundButton, useActionSheet } from '@/ui';

import { useTavoChatSendFile } from '../attachments/TavoChatSendFileProvider';
import { useTavoChat } from '../talk/TavoChatProvider';

const MOST = 5;

/** Adds a picture to the next message. Only the Tavo team gets any. */
export function AttachButton() {
  const { t } = useTranslation();
  const { summary } = useChat();
  const { showActionSheetWithOptions } = useActionSheet();
  const { pictureCount, chooseCamera, chooseImage } = useTavoChatSendFile();
  const chat = useTavoChat();
  if (!chat || chat.channelId !== summary?.support_channel_id) return null;

  const choose = () => {
    if (pictureCount >= MOST) return $toash.show({ type: 'error', text1: t('chat.maxImage') });
    const options = [t('chat.takePhoto'), t('chat.choosePhoto'), t('common.cancel')];
    showActionSheetWithOptions({ options, cancelButtonIndex: 2, destructiveButtonIndex: -1 }, (index) => {
      void [chooseCamera, chooseImage][index]?.();
    });
  };
  return <RoundButton icon="icFile" diameter={44} accessibilityLabel={t('chat.addPhoto')} onPress={choose} />;
}
