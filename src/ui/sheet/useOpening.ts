import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { useIsInFront } from '../overlay/useIsInFront';
import type { BottomSheetRef } from './types';

interface Opening {
  onDismiss?: () => void;
  keepsContent?: boolean;
}

/** What its owner and the learner want of a sheet, and whether it is still to be seen. */
export function useOpening(ref: Ref<BottomSheetRef> | undefined, { onDismiss, keepsContent = false }: Opening) {
  const [isWanted, setWanted] = useState(false);
  const [place, setPlace] = useState<'none' | 'inFront' | 'behind'>('none');
  // A call can lead into a lesson from under an open sheet.
  const isShown = useIsInFront() && isWanted;
  if (isShown && place !== 'inFront') setPlace('inFront');
  else if (!isShown && place === 'behind' && !(isWanted && keepsContent)) setPlace('none');
  const isPresent = place !== 'none';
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
  return { isShown, isPresent, isBehind: place === 'behind', close: handle.dismiss, onGone: () => setPlace('behind') };
}
