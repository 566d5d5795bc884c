import type { InvalidateOptions, QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/**
 * Asks anew for all that is shown of queries whose keys begin so, and ends with the answers. What is already on its way
 * may not know the news: it is dropped, and whoever waits for it waits for this.
 */
export function renewQueries(queryKey: QueryKey, options?: InvalidateOptions): Promise<void> {
  void queryClient.cancelQueries({ queryKey }, { silent: true });
  return queryClient.invalidateQueries({ queryKey }, options);
}
