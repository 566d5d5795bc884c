import { useNavigation } from '@react-navigation/native';

import { useTask } from '@/core/useTask';
import { wait } from '@/core/wait';

import type { Destination } from './routeParams';
import { $router } from './router';

/** A page that hasn't come by then isn't going to. */
const COMES_WITHIN_MS = 1000;

/**
 * A press that leads to another page, once the service has answered. Until that page is up no second press counts, and
 * whoever has gone elsewhere by then stays there. Nothing found leads nowhere.
 */
export function useWayOn<Args extends unknown[]>(find: (...args: Args) => Promise<Destination | undefined>) {
  const navigation = useNavigation();
  return useTask(async (...args: Args) => {
    const way = await find(...args);
    if (!way || !navigation.isFocused()) return;
    const left = new Promise<void>((resolve) => {
      const stop = navigation.addListener('blur', () => {
        stop();
        resolve();
      });
    });
    $router.push(...way);
    await Promise.race([left, wait(COMES_WITHIN_MS)]);
  });
}
