import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui';

/** Less is no place to stand on. */
const LEAST = 150;

/** Fills what the cards leave of the page: Tavo is ready for the lesson, too. */
export function Outlook() {
  const [hasRoom, setHasRoom] = useState(false);
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= LEAST)}>
      {hasRoom && (
        <View style={styles.ground}>
          <Icon icon="footerglobal" resizeMode="repeat" containerStyle={styles.hills} style={styles.row} />
          <Icon icon="tavowweb" size={148} containerStyle={styles.tavo} />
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
