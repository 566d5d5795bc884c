import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon, type IconName } from '../icons';
import { useKeyboardHeight } from '../keyboard/useKeyboardHeight';
import { isTablet } from '../layout/deviceLayout';

/** Less is no place to stand on. */
const LEAST = 150;

interface OutlookProps {
  /** Who stands there, unless he is on the page already. */
  tavo?: IconName;
  /** Nothing lies below the page: the ground goes on under a phone's own bar. */
  isAtEdge?: boolean;
}

/**
 * The open country at the foot of a page whose content leaves that much room, unless a keyboard needs it. What grows above
 * has the rest: on a tablet it can stand in the middle of that.
 */
export function Outlook({ tavo, isAtEdge = false }: OutlookProps) {
  const [hasRoom, setHasRoom] = useState(false);
  const isShown = useKeyboardHeight() === 0 && hasRoom;
  const { bottom } = useSafeAreaInsets();
  const bar = isAtEdge ? bottom : 0;
  return (
    <View
      style={[styles.room, { minHeight: bar }]}
      onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= LEAST)}
    >
      {isShown && (
        <View style={styles.ground}>
          <Icon icon="footerglobal" resizeMode="repeat" containerStyle={styles.hills} style={styles.row} />
          {tavo && <Icon icon={tavo} size={148} containerStyle={styles.tavo} />}
        </View>
      )}
      {isShown && <View style={[styles.grass, { height: bar }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  /** It is served first, and on a tablet takes no more than it needs. */
  room: {
    flexGrow: 1000,
    flexBasis: 0,
    maxHeight: isTablet ? 200 : undefined,
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  ground: { alignItems: 'center', justifyContent: 'flex-end' },
  hills: { alignSelf: 'stretch' },
  row: { width: '100%' },
  tavo: { position: 'absolute', bottom: 2 },
  /** As the lowest line of the hills. */
  grass: { backgroundColor: '#9CC25A' },
});
