import { useState } from 'react';

import { $notifier } from '@/core/notices';
import { useClosePage } from '@/shell/router';
import { MainButton, TextField } from '@/ui';

import { FormPage } from './FormPage';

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
    <FormPage tavo="tavoTalk">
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
    </FormPage>
  );
}
