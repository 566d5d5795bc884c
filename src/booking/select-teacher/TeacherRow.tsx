import { StyleSheet, View } from 'react-native';

import { NUM_OF_COLS } from '@/ui/layout/deviceLayout';

import type { Entry } from './entries';
import { ModCardView, type ModCardViewProps } from './ModCardView';

interface TeacherRowProps extends Pick<ModCardViewProps, 'onPress' | 'onSchedule' | 'onPressInfo'> {
  row: Extract<Entry, { type: 'item' }>;
  /** The teachers, by their ids, of whom this is true. */
  starting?: number;
  checking?: number;
  explained?: number;
}

/** As many teachers beside each other as the device has columns. */
export const TeacherRow = ({ row, starting, checking, explained, ...handlers }: TeacherRowProps) => (
  <View style={styles.row}>
    {row.mods.map((mod) => (
      <View key={mod.id} style={styles.cell}>
        <ModCardView
          mod={mod}
          isFollowed={row.section === 'favorite'}
          isShowToolTip={mod.id === explained}
          isStarting={mod.id === starting}
          isChecking={mod.id === checking}
          {...handlers}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { width: `${100 / NUM_OF_COLS}%` },
});
