import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { load, save, StorageKey } from '@/platform/storage';
import { I18Text, PillButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

const KEY = StorageKey.HAS_SHOWN_SCHEDULE_BUTTON;

/** Until when a cancelled lesson costs nothing. Who has once understood it is not asked again on this device. */
export function RefundNotice() {
  const [isUnderstood, setUnderstood] = useState(() => load<boolean>(KEY) ?? false);
  const understand = () => {
    setUnderstood(true);
    save(KEY, true);
  };
  return (
    <View style={styles.box}>
      <I18Text tx="notification.topic_registered_confirm_notice" size="xs" style={styles.text} />
      {!isUnderstood && <PillButton tx="daily.iUnderstand" onPress={understand} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Where it is wide, the button stands beside the text: a low screen needs its height for the times. */
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    marginHorizontal: SPACE.page,
    padding: 12,
    borderRadius: 12,
    backgroundColor: COLOR.background[100],
  },
  text: { flexGrow: 1, flexShrink: 1, lineHeight: 19 },
  button: { alignSelf: 'flex-end' },
});
