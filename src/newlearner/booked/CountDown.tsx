import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useServiceTime } from '@/shell/timer/timer1s';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { timeLeft } from './timeLeft';

/** Hours, minutes and seconds until a moment in Unix seconds. */
export function CountDown({ expiredAt }: { expiredAt: number }) {
  const now = Math.floor(useServiceTime() / 1000);
  return (
    <View style={styles.row}>
      {timeLeft(expiredAt - now).map(({ digits, unit }, place) => (
        <Fragment key={place}>
          {place > 0 && <I18Text text=":" size="lg" weight="bold" style={styles.colon} />}
          <View style={styles.part}>
            <View style={styles.disc}>
              <I18Text text={digits} size="lg" weight="bold" />
            </View>
            <View style={styles.unit}>
              <I18Text tx={unit} size="xxs" color={COLOR.gray[700]} />
            </View>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const DISC = 52;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  // Smaller where a card is narrow.
  part: { flexShrink: 1, width: DISC, gap: 4 },
  disc: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLOR.white,
  },
  unit: { alignItems: 'center', marginHorizontal: -4 },
  colon: { lineHeight: DISC },
});
