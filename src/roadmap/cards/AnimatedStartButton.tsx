import { StyleSheet, View } from 'react-native';

import { I18Text } from '@/ui';
import { INK, paint } from '@/ui/theme';

import { Bobbing } from './Bobbing';

const FILL = paint(INK.blue);

/** Floats above the topic to take now and points at it. */
export const AnimatedStartButton = () => (
  <View style={styles.place}>
    <Bobbing>
      <View style={styles.pointer} />
      <View style={styles.bubble}>
        <I18Text tx="common.start" weight="medium" color={FILL.color} />
      </View>
    </Bobbing>
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: -32, start: 0, end: 0, alignItems: 'center' },
  bubble: { borderRadius: 20, paddingHorizontal: 24, paddingVertical: 8, backgroundColor: FILL.backgroundColor },
  pointer: {
    position: 'absolute',
    bottom: -5,
    alignSelf: 'center',
    width: 14,
    height: 14,
    borderRadius: 2,
    backgroundColor: FILL.backgroundColor,
    transform: [{ rotate: '45deg' }],
  },
});
