import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

interface UnderCoverProps {
  isCovered: boolean;
  children: ReactNode;
}

/** While something lies over it, neither keys nor a screen reader reach what can still be seen here. */
export const UnderCover = ({ isCovered, children }: UnderCoverProps) => (
  <View style={styles.fill} aria-hidden={isCovered} {...(Platform.OS === 'web' && { inert: isCovered })}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
