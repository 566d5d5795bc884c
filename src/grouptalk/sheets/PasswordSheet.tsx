import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { BottomSheet, type BottomSheetRef, CloseButton } from '@/ui';

import { PasswordForm } from './PasswordForm';

export interface PasswordSheetRef {
  present: (roomId: string) => void;
  dismiss: () => void;
}

interface PasswordSheetProps {
  ref: Ref<PasswordSheetRef>;
  onJoined?: () => void;
}

/** Asks for a private room's password, and lets the learner in. */
export function PasswordSheet({ ref, onJoined }: PasswordSheetProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const [roomId, setRoomId] = useState('');
  const dismiss = () => sheet.current?.dismiss();
  useImperativeHandle(
    ref,
    () => ({
      present(id) {
        setRoomId(id);
        sheet.current?.present();
      },
      dismiss,
    }),
    [],
  );
  const enter = () => {
    dismiss();
    onJoined?.();
  };
  return (
    <BottomSheet ref={sheet} dim={0.8} hasHandle={false} label={t('groupTalkTab.enterPasswordToJoin')}>
      <PasswordForm key={roomId} roomId={roomId} onJoined={enter} />
      <CloseButton onPress={dismiss} style={styles.close} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 16, end: 16 },
});
