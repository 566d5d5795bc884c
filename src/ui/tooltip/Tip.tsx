import { useEffect, useId } from 'react';

import { backKey } from '@/platform/backKey';

import { usePresence } from '../motion/usePresence';
import { Portal } from '../overlay';
import { AnchoredBox, type AnchoredBoxProps, FADES_FOR_MS } from '../popover/AnchoredBox';
import type { PopoverState } from '../popover/usePopover';
import { useShown } from '../popover/useShown';
import { I18Text } from '../text/I18Text';
import { afterNextPress } from './afterNextPress';
import { tellTip } from './tellTip';

interface TipProps extends PopoverState, Pick<AnchoredBoxProps, 'placement' | 'style'> {
  /** In words, also where `children` draw it. */
  text: string;
  children?: AnchoredBoxProps['children'];
}

/**
 * Explains the view that it stands at. The page stays in use, by keys and screen readers too: whatever is pressed next
 * does what it always does, and closes the tip.
 */
export function Tip(tip: TipProps) {
  const { isPresent } = usePresence(tip.isOpen, FADES_FOR_MS);
  return isPresent && <OpenTip {...tip} />;
}

function OpenTip({ text, children = <I18Text text={text} />, ...tip }: TipProps) {
  const { anchor, close } = tip;
  const id = useId();
  const isShown = useShown(tip);
  useEffect(() => {
    if (!isShown) return;
    const ends = [
      tellTip(id, text, anchor.current),
      afterNextPress(close),
      // The back key, too, goes on to what it is meant for. In a browser Escape has done its part.
      backKey.listen(
        () => {
          close();
          return false;
        },
        { onEscape: close },
      ),
    ];
    return () => ends.forEach((end) => end());
  }, [isShown, id, text, anchor, close]);
  return (
    <Portal isModal={false}>
      <AnchoredBox {...tip} isShown={isShown} hasArrow role="tooltip" id={id}>
        {children}
      </AnchoredBox>
    </Portal>
  );
}
