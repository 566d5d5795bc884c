import { useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { readFrom } from '@/ui/overlay/readFrom';
import { INK } from '@/ui/theme';

import { ModeIcon } from './ModeIcon';

/** Says what kind of room the form is for. */
export function FormHeader({ isPlanned }: { isPlanned: boolean }) {
  const texts = useRef<HostInstance>(null);
  // The pressed button has gone: keys and screen readers go on from here.
  useEffect(() => void (texts.current && readFrom(texts.current)), []);
  return (
    <View style={styles.row}>
      <ModeIcon mode={isPlanned ? 'schedule' : 'now'} size={24} diameter={48} />
      <View ref={texts} accessible style={styles.texts}>
        <I18Text tx={isPlanned ? 'roomTalk.booking' : 'roomTalk.talkNow'} role="heading" weight="medium" />
        <I18Text tx="roomTalk.talkNowDes" size="xs" color={INK.gray} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
