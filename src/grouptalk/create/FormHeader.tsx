import { useEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { I18Text, Icon } from '@/ui';
import { readFrom } from '@/ui/overlay/readFrom';
import { COLOR, INK, paint } from '@/ui/theme';

/** Says what kind of room the form is for. */
export function FormHeader({ isPlanned }: { isPlanned: boolean }) {
  const texts = useRef<HostInstance>(null);
  // The pressed button has gone: keys and screen readers go on from here.
  useEffect(() => void (texts.current && readFrom(texts.current)), []);
  return (
    <View style={styles.row}>
      <Icon icon={isPlanned ? 'calendar' : 'icMicrophone'} size={24} color={look.color} containerStyle={styles.badge} />
      <View ref={texts} accessible style={styles.texts}>
        <I18Text tx={isPlanned ? 'roomTalk.booking' : 'roomTalk.talkNow'} role="heading" weight="medium" />
        <I18Text tx="roomTalk.talkNowDes" size="xs" color={INK.gray} />
      </View>
    </View>
  );
}

const look = paint(COLOR.primary[100]);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: look.backgroundColor,
  },
  texts: { flex: 1, gap: 2 },
});
