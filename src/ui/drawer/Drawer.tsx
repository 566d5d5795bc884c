import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardIsAway } from '../keyboard/contexts';
import { useScreenSize } from '../layout/useScreenSize';
import { useBackKey } from '../overlay';
import { BAR, titles, useStrip } from '../overlay/titles';
import { useIsInFront } from '../overlay/useIsInFront';
import { Veil } from '../overlay/Veil';
import { useVeil } from '../overlay/Veiled';
import { heightsIn } from '../sheet/heights';
import { GRIP } from '../sheet/sheetStyles';
import { useArea } from '../sheet/useArea';
import { TAB } from './DrawerFrame';
import { MovingDrawer } from './MovingDrawer';
import type { DrawerProps } from './types';
import { widthAtSide } from './widthAtSide';

/** Of its area's height, from below. */
const SHARE_BELOW = 0.8;

/**
 * Lies over the view that it is written in, and leaves all others in use. What it holds stays while it is shut, and
 * when it changes sides: texts, places that were scrolled to, connections.
 */
export function Drawer({ children, ...drawer }: DrawerProps) {
  const { isShown, side, onClose } = drawer;
  const screen = useScreenSize();
  const insets = useSafeAreaInsets();
  const { area, bottom, below, view } = useArea(true);
  const isInUse = useIsInFront() && isShown;
  useBackKey(onClose, isInUse);

  const isAtSide = side === 'end';
  useVeil(isShown && !isAtSide);
  // In points on both sides: for a moment a page that is turned has its new size and the old side, and what was drawn
  // too high for that moment would have lost the place that it had been scrolled to.
  const [height = 0] = isAtSide ? [area.height] : heightsIn(area, [SHARE_BELOW]);
  useStrip(titles, isInUse, isAtSide ? bottom - height + area.top : bottom - area.covered - height + GRIP, BAR);
  const foot = area.covered || Math.max(0, insets.bottom - below);
  return (
    <View {...view} style={styles.area} pointerEvents="box-none">
      <Veil isShown={isShown && !isAtSide} dim={0.4} onPress={onClose} />
      <MovingDrawer {...drawer} width={widthAtSide(screen.width) + TAB} height={height} lift={area.covered}>
        <KeyboardIsAway value>
          <View style={[styles.content, isAtSide && { paddingTop: area.top, paddingBottom: foot }]}>{children}</View>
        </KeyboardIsAway>
      </MovingDrawer>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    // A browser would scroll what is only hidden.
    overflow: Platform.OS === 'web' ? 'clip' : 'hidden',
  } as ViewStyle,
  content: { flex: 1, minHeight: 0 },
});
