import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '../icons';

/** Less is no place to stand on. */
const LEAST = 150;

/** Tavo in the open, at the foot of a page whose cards leave that much room. */
export function Outlook({ tavo }: { tavo: IconName }) {
  const [hasRoom, setHasRoom] = useState(false);
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= LEAST)}>
      {hasRoom && (
        <View style={styles.ground}>
          <Icon icon="footerglobal" resizeMode="repeat" containerStyle={styles.hills} style={styles.row} />
          <Icon icon={tavo} size={148} containerStyle={styles.tavo} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, flexBasis: 0, justifyContent: 'flex-end', overflow: 'hidden' },
  ground: { alignItems: 'center', justifyContent: 'flex-end' },
  hills: { alignSelf: 'stretch' },
  row: { width: '100%' },
  tavo: { position: 'absolute', bottom: 2 },
});
