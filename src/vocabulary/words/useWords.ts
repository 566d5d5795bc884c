import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import type { VocabularyWord } from '@/core/model/topicRecords';
import type { Pages } from '@/core/paging/Pages';
import type { Ask } from '@/core/paging/readPages';
import { wordGone } from '@/core/queries/bookmarks';
import { wordsChanged } from '@/core/queries/changeWords';
import { usePages } from '@/ui';

import { Words } from './Words';

/** A list of the word book. It follows every change, and looks for news when the learner comes back to it. */
export function useWords(ask: Ask<VocabularyWord>): Pages<VocabularyWord> {
  const list = usePages(() => new Words(ask), { reloadsOnReturn: true });
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const removals = [
      wordGone.listen((id) => void list.pages.remove(id)),
      wordsChanged.listen(() => {
        list.expire();
        // Under another page it waits for the learner's return.
        if (navigation?.isFocused() !== false) void list.catchUp();
      }),
    ];
    return () => removals.forEach((remove) => remove());
  }, [navigation, list]);
  return list.pages;
}
