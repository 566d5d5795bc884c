import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

interface StationProps {
  /** Position in the course, from 0. */
  index: number;
  children: ReactNode;
}

/** The place of a topic in a course: on a tablet above an island, every second one lower. */
export const Station = ({ index, children }: StationProps) => (
  <View style={[styles.place, isTablet && styles.wide, isTablet && index % 2 === 1 && styles.lower]}>
    {children}
    {isTablet && <Icon icon={index % 3 === 0 ? 'island' : 'island2'} containerStyle={styles.island} />}
  </View>
);

const styles = StyleSheet.create({
  place: { paddingHorizontal: SPACE.page, paddingBottom: 16 },
  wide: { width: 400 },
  lower: { marginTop: 64 },
  island: { alignSelf: 'center', marginTop: 12 },
});
