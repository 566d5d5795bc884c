import { useEffect, useRef } from 'react';

import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, SheetHeader } from '@/ui';

import { ChatWithSupport } from './ChatWithSupport';

interface ChatSupportModalProps {
  visible: boolean;
  onDismiss: () => void;
}

/** Under construction: the chat with the Tavo team, in a sheet over whatever is open. */
export default function ChatSupportModal({ visible, onDismiss }: ChatSupportModalProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  useEffect(() => {
    if (visible) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [visible]);
  return (
    <BottomSheet ref={sheet} height={0.9} pulledBy="handle" label={t('menu.support')} onDismiss={onDismiss}>
      <SheetHeader tx="menu.support" onClose={() => sheet.current?.dismiss()} />
      <ChatWithSupport />
    </BottomSheet>
  );
}
