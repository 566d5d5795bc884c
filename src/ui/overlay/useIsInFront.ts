import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** False while another screen covers the one that the caller belongs to. What belongs to no screen is always in front. */
export function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const listen = useCallback(
    (listener: () => void) => {
      const removals = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, listener));
      return () => removals.forEach((remove) => remove?.());
    },
    [navigation],
  );
  const isInFront = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(listen, isInFront, isInFront);
}
