import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

import type { Pages } from '@/core/paging/Pages';
import { session } from '@/core/session/session';

interface PagesLife {
  /** Asks anew whenever the learner comes back to the screen. */
  reloadsOnReturn?: boolean;
}

/** Keeps a paged list for as long as its view stands, and asks for the first page. */
export function usePages<List extends Pick<Pages<never>, 'refresh' | 'reload' | 'clear'>>(
  make: () => List,
  { reloadsOnReturn = false }: PagesLife = {},
): List {
  const [pages] = useState(make);
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    void pages.refresh();
    return session.onEnd(pages.clear);
  }, [pages]);
  useEffect(() => {
    if (!reloadsOnReturn) return;
    let isAway = false;
    const removals = [
      navigation?.addListener('blur', () => {
        isAway = true;
      }),
      navigation?.addListener('focus', () => {
        if (isAway) void pages.reload();
        isAway = false;
      }),
    ];
    return () => removals.forEach((remove) => remove?.());
  }, [pages, navigation, reloadsOnReturn]);
  return pages;
}
