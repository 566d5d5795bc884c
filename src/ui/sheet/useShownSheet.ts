import { type RefObject, useEffect, useRef } from 'react';

import type { BottomSheetRef } from './types';

/** For a sheet that is open as long as something holds, however often the learner has closed it before. */
export function useShownSheet(isShown: boolean): RefObject<BottomSheetRef | null> {
  const sheet = useRef<BottomSheetRef>(null);
  useEffect(() => {
    if (isShown) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isShown]);
  return sheet;
}
