import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import type { VocabularyWord } from '@/core/model/topicRecords';
import { Pages } from '@/core/paging/Pages';
import type { Ask } from '@/core/paging/readPages';
import { wordGone, wordsChanged } from '@/core/queries/wordBook';
import { usePages } from '@/ui';

/** A list of the word book. It follows every change, and looks for news when the learner comes back to it. */
export function useWords(ask: Ask<VocabularyWord>): Pages<VocabularyWord> {
  const pages = usePages(() => new Pages(ask), { reloadsOnReturn: true });
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const removals = [
      wordGone.listen((id) => void pages.remove(id)),
      wordsChanged.listen(() => {
        // Under another page it waits for the learner's return.
        if (navigation?.isFocused() !== false) void pages.reload();
      }),
    ];
    return () => removals.forEach((remove) => remove());
  }, [navigation, pages]);
  return pages;
}
