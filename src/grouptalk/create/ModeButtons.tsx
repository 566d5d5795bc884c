import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/i18n';
import { I18Text, Touch } from '@/ui';

import { ModeIcon, type RoomMode } from './ModeIcon';

interface Mode {
  tx: TranslationKey;
  testID: string;
}

const MODES: Record<RoomMode, Mode> = {
  now: { tx: 'roomTalk.talkNow', testID: 'button-talk-now' },
  schedule: { tx: 'roomTalk.schedule', testID: 'button-schedule' },
};

/** Asks whether the new room starts now or later. */
export const ModeButtons = ({ onPick }: { onPick: (mode: RoomMode) => void }) => (
  <View style={styles.row}>
    {(['now', 'schedule'] as const).map((mode) => {
      const { tx, testID } = MODES[mode];
      return (
        <Touch key={mode} role="button" testID={testID} onPress={() => onPick(mode)} style={styles.button}>
          <ModeIcon mode={mode} size={28} diameter={64} />
          <I18Text tx={tx} weight="medium" align="center" />
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: '10%' },
  button: { flexShrink: 1, width: 104, alignItems: 'center', gap: 8, paddingVertical: 8, borderRadius: 16 },
});
