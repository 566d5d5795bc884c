import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { I18Text, MainButton, TextField } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { joinRoom } from '../entrance/entrance';

/** Asks for a room's password. It goes with its sheet, and what was typed with it. */
export function PasswordForm({ roomId, onJoined }: { roomId: string; onJoined: () => void }) {
  const { t } = useTranslation();
  const field = useRef<TextInputInstance>(null);
  const [password, setPassword] = useState('');
  const [error, setError] = useState<string>();
  const change = (text: string) => {
    setPassword(text);
    setError(undefined);
  };
  const { isBusy, run } = useTask(async () => {
    const outcome = await joinRoom(roomId, password);
    if (outcome === 'joined') return onJoined();
    // Otherwise the password may have been right: it stays for another try.
    if (outcome === 'refused') setPassword('');
    field.current?.focus();
  });
  const submit = () => {
    if (password) return void run();
    setError(t('roomTalk.errorEnterPassword'));
    field.current?.focus();
  };
  return (
    <View style={styles.content}>
      <I18Text tx="groupTalkTab.enterPasswordToJoin" role="heading" size="md" weight="bold" style={styles.title} />
      <TextField
        ref={field}
        autoFocus
        placeholderTx="roomTalk.placeholderEnterPassword"
        value={password}
        onChangeText={change}
        onSubmitEditing={submit}
        submitBehavior="submit"
        returnKeyType="go"
        autoComplete="off"
        error={error}
        errorLines={1}
      />
      <MainButton tx="groupTalkTab.joinRoom" isLoading={isBusy} onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.blocks, padding: SPACE.dialog, paddingTop: 16 },
  title: { paddingEnd: 36 },
});
