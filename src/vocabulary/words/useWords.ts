import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { Pages } from '@/core/paging/Pages';
import type { Ask } from '@/core/paging/readPages';
import { wordsChanged } from '@/core/queries/changeWords';
import { usePages } from '@/ui';

/** A list of the word book. It follows every change, and asks anew when the learner comes back to it. */
export function useWords<Row extends { id: number }>(ask: Ask<Row>): Pages<Row> {
  const pages = usePages(() => new Pages<Row>(ask), { reloadsOnReturn: true });
  const navigation = useContext(NavigationContext);
  // Under another page it waits for the learner's return.
  useEffect(
    () => wordsChanged.listen(() => void (navigation?.isFocused() !== false && pages.reload())),
    [navigation, pages],
  );
  return pages;
}
