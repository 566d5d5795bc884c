import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Motion } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';
import { enter } from '@/ui/overlay/focus';
import { COLOR } from '@/ui/theme';

import { RateModView } from '../rating/RateModView';
import { RoomEndCard } from './RoomEndCard';
import type { RoomEndInfo } from './roomEndInfo';

/** The lesson is over: the learner rates the teacher, or reads what has happened. Either leads out of the room. */
export function RoomEndView({ rateModData: teacher, roomId, ...why }: RoomEndInfo) {
  const isWide = useIsWide();
  const isPage = teacher !== undefined && !isWide;
  const place = useRef<View & HTMLElement>(null);
  // Phones tell a screen reader by themselves.
  useEffect(() => (Platform.OS === 'web' && place.current ? enter(place.current) : undefined), []);

  return (
    <View ref={place as never} role="dialog" aria-modal style={[styles.cover, isWide && styles.centred]}>
      <Motion isShown style={[StyleSheet.absoluteFill, isPage ? styles.page : styles.veil]} />
      <Motion isShown from="bottom" style={[styles.box, isWide ? styles.card : !isPage && styles.sheet]}>
        {teacher ? (
          <RateModView roomId={roomId} modId={teacher.id} modName={teacher.name} modAvatar={teacher.avatar} />
        ) : (
          <RoomEndCard {...why} />
        )}
      </Motion>
    </View>
  );
}

const RADIUS = 20;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  centred: { justifyContent: 'center' },
  page: { backgroundColor: COLOR.white },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: { flexShrink: 1, overflow: 'hidden' },
  card: { borderRadius: RADIUS },
  sheet: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
});
