import { StyleSheet, View } from 'react-native';

import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import { EDGE, GUTTER } from './spacing';
import { TableSlideOrOutline } from './TableSlideOrOutline';
import { usePanel } from './usePanel';
import { VideoTrackUser } from './VideoTrackUser';

/** The topic and the speakers: one above the other, or side by side on a phone that is turned. */
export function RoomStage({ handleChangeTopic }: { handleChangeTopic: () => void }) {
  const { width, height } = useScreenSize();
  const panel = usePanel();
  if (isTablet) {
    return (
      <View role="group" style={styles.stage}>
        <VideoTrackUser width={width} />
      </View>
    );
  }
  const isBeside = width > height && panel !== undefined && panel !== 'offer';
  return (
    <View role="group" style={[styles.stage, isBeside && styles.row]}>
      <TableSlideOrOutline
        handleChangeTopic={handleChangeTopic}
        style={[styles.panel, isBeside ? [styles.half, styles.beside] : styles.third]}
      />
      <View role="group" style={isBeside ? styles.half : styles.rest}>
        <VideoTrackUser width={isBeside ? width / 2 : width} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, minHeight: 0 },
  row: { flexDirection: 'row' },
  panel: { marginHorizontal: EDGE + GUTTER, minHeight: 0 },
  beside: { marginVertical: EDGE + GUTTER },
  half: { flex: 1, minWidth: 0 },
  third: { flex: 35 },
  rest: { flex: 65, minHeight: 0 },
});
