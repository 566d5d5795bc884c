import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon, type IconName } from '../icons';
import { iconSizes } from '../icons/sizes';
import { useKeyboardHeight } from '../keyboard/useKeyboardHeight';
import { isTablet } from '../layout/deviceLayout';

const [HILLS] = iconSizes.footerglobal;

/** Phones repeat a picture from its left edge: an odd number of them has the clearing in the middle. */
const hillsFor = (width: number) => HILLS * (1 + 2 * Math.ceil((width / HILLS - 1) / 2));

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
  const { width } = useWindowDimensions();
  const bar = isAtEdge ? bottom : 0;
  return (
    <View
      style={[styles.room, { minHeight: bar }]}
      onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= LEAST)}
    >
      {isShown && (
        <View style={styles.ground}>
          <Icon icon="footerglobal" resizeMode="repeat" style={{ width: hillsFor(width) }} />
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
  tavo: { position: 'absolute', bottom: 2 },
  /** As the lowest line of the hills. */
  grass: { backgroundColor: '#9CC25A' },
});
