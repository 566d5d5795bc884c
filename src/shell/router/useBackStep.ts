import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffectEvent, useLayoutEffect } from 'react';

import { StepsAround } from '@/ui/overlay/backSteps';

/**
 * The back key for a page that has steps of its own, also in a dialog. It is asked while the page is in front; what lies
 * above comes first. `false` leaves the press to the navigator.
 */
export function useBackStep(back: () => void | false): void {
  const navigation = useContext(NavigationContext);
  const steps = useContext(StepsAround);
  // Over the pages, in a dialog, there is no navigator.
  const press = useEffectEvent(() => (navigation?.isFocused() ?? true) && back() !== false);
  // As soon as the page can be seen: a quick press is meant for it, too.
  useLayoutEffect(() => steps.add(() => press()), [steps]);
}
