/*
 * Draws a two-part tab bar whose white marker slides under the chosen half. It keeps no state:
 * `index` comes from the parent and a press hands its place to `onPick`, so the marker moves once
 * the parent passes the new index back. The marker stands before the tabs in the tree, so they are
 * drawn over it.
 */
import { StyleSheet, View } from 'react-native';

import { I18Text, Icon, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsZoomed } from '@/ui/layout/useIsZoomed';
import { gradually } from '@/ui/motion/gradually';
import { MovingView } from '@/ui/motion/MovingView';
import { COLOR, INK } from '@/ui/theme';

/**
 * The order must match `TABS` in TeachersScreen, as only the place links a half to its list. The
 * marker's width of 50% and its step of `index * 50` assume two halves: place 1 puts it at 50%.
 */
const HALVES = [
  { icon: 'native', tx: 'teachers.nativeteacher' },
  { icon: 'phillipines', tx: 'teachers.philippineteacher' },
] as const;

interface TabTeacherProps {
  index: number;
  onPick: (index: number) => void;
}

/** Switches between the two kinds of teachers. */
export function TabTeacher({ index, onPick }: TabTeacherProps) {
  const isZoomed = useIsZoomed();
  return (
    <View role="tablist" style={styles.track}>
      <MovingView style={[styles.place, gradually('all 350ms'), { start: `${index * 50}%` }]}>
        <View style={styles.marker} />
      </MovingView>
      {HALVES.map(({ icon, tx }, place) => (
        <Touch key={tx} role="tab" aria-selected={place === index} onPress={() => onPick(place)} style={styles.half}>
          {!isZoomed && <Icon icon={icon} size={20} />}
          <I18Text
            tx={tx}
            weight="medium"
            size="xs"
            numberOfLines={2}
            align="center"
            color={place === index ? INK.orange : COLOR.gray[700]}
            style={styles.title}
          />
        </Touch>
      ))}
    </View>
  );
}

/**
 * The marker's radius of 20 is the track's 24 less the padding of 4, so their curves run parallel.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    margin: SPACE.page,
    marginBottom: 8,
    borderRadius: 24,
    backgroundColor: COLOR.background[50],
  },
  place: { position: 'absolute', top: 0, bottom: 0, width: '50%', padding: 4 },
  marker: { flex: 1, borderRadius: 20, backgroundColor: COLOR.white },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 48,
    paddingHorizontal: 8,
    borderRadius: 24,
  },
  title: { flexShrink: 1 },
});
