import { StyleSheet } from 'react-native';

import { Icon } from '@/ui';
import { COLOR, paint } from '@/ui/theme';

export type RoomMode = 'now' | 'schedule';

const ICONS = { now: 'icMicrophone', schedule: 'calendar' } as const;

/** The sign of a room that starts now or later. */
export const ModeIcon = ({ mode, size, diameter }: { mode: RoomMode; size: number; diameter: number }) => (
  <Icon
    icon={ICONS[mode]}
    size={size}
    color={look.color}
    containerStyle={[styles.disc, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}
  />
);

const look = paint(COLOR.primary[100]);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: look.backgroundColor },
});
