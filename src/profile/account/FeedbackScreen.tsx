import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { $notifier } from '@/core/notices';
import { useClosePage } from '@/shell/router';
import { MainButton, Screen, TextField } from '@/ui';
import { SPACE } from '@/ui/layout/space';

const BANNER_SHOWS_FOR_MS = 2000;

/** A form for remarks. There is nobody yet who would get them: it thanks, and nothing leaves the device. */
export default function FeedbackScreen() {
  const [name, setName] = useState('');
  const [phone, setPhone] = useState('');
  const [message, setMessage] = useState('');
  const close = useClosePage();
  const finish = () => {
    $notifier.success('Success', '', BANNER_SHOWS_FOR_MS);
    close();
  };
  return (
    <Screen preset="scroll" safeAreaEdges={['bottom']} contentContainerStyle={styles.form}>
      <TextField placeholder="Họ tên" autoCapitalize="words" value={name} onChangeText={setName} />
      <TextField placeholder="Số điện thoại" inputMode="tel" value={phone} onChangeText={setPhone} />
      <TextField
        placeholder="Nội dung góp ý"
        multiline
        autoCapitalize="sentences"
        value={message}
        onChangeText={setMessage}
      />
      <MainButton label="Gửi" look="blue" onPress={finish} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 12, padding: SPACE.page },
});
