import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { I18Text, Icon, Motion } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import { faceOf } from './rating';

const SHARE = 0.14;

/** The lesson is over, and a face shows how it was: it follows the stars below. */
export function RatingHero({ score }: { score: number }) {
  const size = Math.min(useScreenSize().height * SHARE, 116);
  const face = faceOf(score);
  return (
    <View style={[styles.hero, { paddingTop: 60 + useSafeAreaInsets().top }]}>
      <View style={[styles.sky, { bottom: size / 2 }]}>
        <View style={styles.dome} />
      </View>
      <I18Text tx="ratemod.room_end" size="xl" weight="bold" align="center" role="heading" />
      <I18Text tx="ratemod.ratemod_title" align="center" color={COLOR.gray[700]} />
      <Motion key={face} isShown from="zoom" style={styles.face}>
        <Icon icon={face} size={size} />
      </Motion>
    </View>
  );
}

const RADIUS = 900;

const styles = StyleSheet.create({
  hero: { alignSelf: 'stretch', alignItems: 'center', gap: 8, paddingHorizontal: SPACE.dialog },
  /** Warm ground with a soft edge, on which the face stands: the lower end of a large disc. */
  sky: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  dome: {
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    borderRadius: RADIUS,
    backgroundColor: COLOR.primary[100],
  },
  face: { marginTop: 16 },
});
