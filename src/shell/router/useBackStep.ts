import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

import { backKey } from '@/platform/backKey';
import { openModals } from '@/ui/overlay/openModals';

/**
 * The back key for a page that has steps of its own. It is asked while the page is in front; a sheet that stands above
 * comes first. `false` leaves the press to the navigator.
 */
export function useBackStep(back: () => void | false): void {
  const navigation = useContext(NavigationContext);
  const latest = useRef(back);
  useEffect(() => {
    latest.current = back;
  });
  useEffect(
    () =>
      backKey.listen(() => {
        // Over the pages, in a dialog, there is no navigator. The page may have come later than the dialog above it.
        const isInFront =
          !navigation || (navigation.isFocused() && !openModals.get().some(({ layer }) => layer === 'overlay'));
        return isInFront && latest.current() !== false;
      }),
    [navigation],
  );
}
