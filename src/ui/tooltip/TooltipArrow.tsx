import { type ReactNode, useEffect, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { usePopover } from '../popover';
import { Touch } from '../touch/Touch';
import { Tip } from './Tip';

export interface TooltipArrowProps {
  /** The anchor, drawn in place. A tap on it opens the tooltip. */
  fromView: ReactNode;
  /** The owner's wish, followed half a second later. Without one the anchor is a button that opens the tooltip. */
  isVisible?: boolean;
  placement?: 'top' | 'bottom';
  popoverStyle?: StyleProp<ViewStyle>;
  /** What it says. */
  text: string;
  /** Draw the same with more than words. */
  children?: ReactNode;
}

const FOLLOWS_AFTER_MS = 500;

/** A small box with an arrow to its anchor. The next tap closes it. */
export function TooltipArrow({ fromView, isVisible, placement, popoverStyle, text, children }: TooltipArrowProps) {
  const tooltip = usePopover();
  const { anchor, isOpen, open, close } = tooltip;
  /** Under a finger that rests the tip goes before the press is over: it must not come again then. */
  const wasOpen = useRef(false);
  const noteStart = () => {
    wasOpen.current = isOpen;
  };
  // A screen reader's press on a phone is no touch: it has no start, and nothing else closes the tip then.
  const press = () => {
    if (isOpen || wasOpen.current) close();
    else open();
    wasOpen.current = false;
  };
  useEffect(() => {
    if (isVisible === undefined) return;
    const timer = setTimeout(isVisible ? open : close, FOLLOWS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isVisible, open, close]);
  return (
    <>
      {isVisible === undefined ? (
        <Touch
          ref={anchor}
          role="button"
          aria-expanded={isOpen}
          onPressIn={noteStart}
          onPress={press}
          style={styles.anchor}
        >
          {fromView}
        </Touch>
      ) : (
        <Pressable ref={anchor} onPress={open} accessible={false} tabIndex={-1}>
          {fromView}
        </Pressable>
      )}
      <Tip {...tooltip} placement={placement} style={popoverStyle} text={text}>
        {children}
      </Tip>
    </>
  );
}

const styles = StyleSheet.create({
  anchor: { borderRadius: 22 },
});
