import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Icon, type IconName, Touch } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

export type RoomMode = 'now' | 'schedule';

interface Mode {
  icon: IconName;
  tx: TranslationKey;
  testID: string;
}

const MODES: Record<RoomMode, Mode> = {
  now: { icon: 'icMicrophone', tx: 'roomTalk.talkNow', testID: 'button-talk-now' },
  schedule: { icon: 'calendar', tx: 'roomTalk.schedule', testID: 'button-schedule' },
};

/** Asks whether the new room starts now or later. */
export const ModeButtons = ({ onPick }: { onPick: (mode: RoomMode) => void }) => (
  <View style={styles.row}>
    {(['now', 'schedule'] as const).map((mode) => {
      const { icon, tx, testID } = MODES[mode];
      return (
        <Touch key={mode} role="button" testID={testID} onPress={() => onPick(mode)} style={styles.button}>
          <Icon icon={icon} size={28} color={look.color} containerStyle={styles.disc} />
          <I18Text tx={tx} weight="medium" align="center" />
        </Touch>
      );
    })}
  </View>
);

const look = paint(COLOR.primary[100]);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: '10%' },
  button: { flexShrink: 1, width: 104, alignItems: 'center', gap: 8, paddingVertical: 8, borderRadius: 16 },
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: look.backgroundColor,
  },
});
