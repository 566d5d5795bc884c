import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isTablet } from '../layout/deviceLayout';
import { useShare } from '../layout/useShare';
import { useLast } from '../motion';
import { Overlay } from '../overlay';

interface ModalBoxProps {
  isShow: boolean;
  /** Without one it stands at the bottom, on tablets in the centre. */
  position?: 'top' | 'center' | 'bottom';
  animateStyle?: 'zoom';
  disableDim?: boolean;
  /** The dim was tapped or the back key pressed: hiding is up to the owner. */
  onDismiss?: () => void;
  /** No rounded corners, and the full width on tablets. */
  ignorePadding?: boolean;
  /** The keyboard may lie over the box instead of pushing it up. */
  disableAutoKeyboard?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  label?: string;
  /** What may be too much for a low screen stands in a `KeyboardScrollView`, the buttons below it. */
  children?: ReactNode;
}

export interface AModalProps extends ModalBoxProps {
  /** Under a new key the old content leaves while the new one enters. */
  contentKey?: string | number;
}

/** The app's own dialogs: content that moves in over a dimmed screen. */
export function AModal({ contentKey, ...modal }: AModalProps) {
  const [current, setCurrent] = useState(contentKey);
  const [leaving, setLeaving] = useState<AModalProps>();
  const last = useRef<AModalProps>({ contentKey, ...modal });
  if (contentKey !== current) {
    setCurrent(contentKey);
    setLeaving(last.current);
  }
  useEffect(() => {
    last.current = { contentKey, ...modal };
  });
  const { contentKey: leavingKey, ...former } = leaving ?? {};
  return (
    <>
      {leaving && <ModalBox key={`box ${leavingKey}`} {...former} isShow={false} />}
      <ModalBox key={`box ${contentKey}`} {...modal} />
    </>
  );
}

function ModalBox({
  isShow,
  position,
  animateStyle,
  disableDim = false,
  onDismiss,
  ignorePadding = false,
  disableAutoKeyboard,
  containerStyle,
  label,
  children,
}: ModalBoxProps) {
  const { top } = useSafeAreaInsets();
  const maxWidth = useShare('80%');
  // Owners often drop the content at the moment of hiding it.
  const content = useLast(children ?? undefined);
  const place = position ?? (isTablet ? 'center' : 'bottom');
  const from = position === 'center' && animateStyle === 'zoom' ? 'zoom' : place === 'top' ? 'top' : 'bottom';
  const corners = !ignorePadding && [
    position !== 'top' && styles.upperCorners,
    position === 'center' && styles.lowerCorners,
  ];
  return (
    <Overlay
      isShown={isShow}
      onClose={disableDim ? undefined : onDismiss}
      position={place}
      from={from}
      dim={disableDim ? 0 : 0.3}
      disableAutoKeyboard={disableAutoKeyboard}
      label={label}
      style={[styles.box, !ignorePadding && { maxWidth }, containerStyle, styles.clipped, corners]}
    >
      <View style={[styles.content, place === 'top' && { paddingTop: top }]}>{content}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', flexShrink: 1, maxWidth: '100%' },
  clipped: { overflow: 'hidden' },
  upperCorners: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  lowerCorners: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  content: { alignSelf: 'stretch', alignItems: 'center', gap: 16, flexShrink: 1 },
});
