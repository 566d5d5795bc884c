import { StyleSheet, View } from 'react-native';

import type { Entry } from './entries';
import { ModCardView, type ModCardViewProps } from './ModCardView';

interface TeacherRowProps extends Pick<ModCardViewProps, 'onPress' | 'onSchedule' | 'onPressInfo'> {
  row: Extract<Entry, { type: 'item' }>;
  columns: number;
  /** The teachers, by their ids, of whom this is true. */
  starting?: number;
  checking?: number;
  explained?: number;
}

/** Teachers beside each other. */
export const TeacherRow = ({ row, columns, starting, checking, explained, ...handlers }: TeacherRowProps) => (
  <View style={styles.row}>
    {row.mods.map((mod) => (
      <View key={mod.id} style={{ width: `${100 / columns}%` }}>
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
});
