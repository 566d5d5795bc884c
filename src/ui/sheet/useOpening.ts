import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { useIsNew } from '../guard/useIsNew';
import { useIsInFront } from '../overlay/useIsInFront';
import type { BottomSheetRef } from './types';

/** What its owner and the learner want of a sheet, and whether it is still to be seen. */
export function useOpening(ref: Ref<BottomSheetRef> | undefined, onDismiss?: () => void) {
  const [isWanted, setWanted] = useState(false);
  const [isPresent, setPresent] = useState(false);
  // A call can lead into a lesson from under an open sheet.
  const isShown = useIsInFront() && isWanted;
  if (isShown && !isPresent) setPresent(true);
  const handle = useRef<BottomSheetRef>({
    present: () => setWanted(true),
    dismiss: () => setWanted(false),
    toggle: () => setWanted((is) => !is),
  }).current;
  useImperativeHandle(ref, () => handle, [handle]);

  const wasOpen = useRef(false);
  useEffect(() => {
    if (isWanted) wasOpen.current = true;
    if (isWanted || isPresent || !wasOpen.current) return;
    wasOpen.current = false;
    onDismiss?.();
  }, [isWanted, isPresent, onDismiss]);
  return { isShown, isNew: useIsNew(isShown), isPresent, close: handle.dismiss, onGone: () => setPresent(false) };
}
