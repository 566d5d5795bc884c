import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isTablet } from '../layout/deviceLayout';
import { Overlay } from '../overlay';
import { COLOR } from '../theme';
import { useDragDown } from './useDragDown';

export interface BottomSheetRef {
  present: () => void;
  dismiss: () => void;
}

export interface BottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  /** Share of the screen's height; without it the sheet is as high as its content. */
  height?: number;
  /** Leaves what stands below in reach, a tab bar for instance. */
  bottomInset?: number;
  hasHandle?: boolean;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Called however the sheet is closed. */
  onDismiss?: () => void;
  children: ReactNode;
}

/** A sheet that its owner keeps mounted and opens by its handle. A press beside it, the back key or a pull closes it. */
export function BottomSheet({
  ref,
  height,
  bottomInset = 0,
  hasHandle = true,
  label,
  style,
  onDismiss,
  children,
}: BottomSheetProps) {
  const [isShown, setShown] = useState(false);
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const present = () => setShown(true);
  const dismiss = () => {
    setShown(false);
    if (isShown) onDismiss?.();
  };
  useImperativeHandle(ref, () => ({ present, dismiss }));
  const drag = useDragDown(dismiss);

  const size = height === undefined ? { maxHeight: window.height * 0.9 } : { height: window.height * height };
  const padding = { paddingBottom: bottomInset ? 0 : insets.bottom };
  return (
    <Overlay
      isShown={isShown}
      onClose={dismiss}
      position="bottom"
      bottomInset={bottomInset}
      label={label}
      style={styles.place}
    >
      <View style={[styles.sheet, size, padding, style, { transform: [{ translateY: drag.distance }] }]}>
        {hasHandle && (
          <View style={styles.grip} {...drag.handlers}>
            <View style={styles.handle} />
          </View>
        )}
        {children}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  // Both give way when the keyboard leaves less room than the sheet would take.
  place: { width: isTablet ? '60%' : '100%', maxWidth: 720, flexShrink: 1 },
  sheet: {
    flexShrink: 1,
    backgroundColor: COLOR.white,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  grip: { alignItems: 'center', paddingTop: 10, paddingBottom: 10 },
  handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: COLOR.gray[300] },
});
