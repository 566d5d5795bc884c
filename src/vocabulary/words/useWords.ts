import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import type { VocabularyWord } from '@/core/model/topicRecords';
import type { Pages } from '@/core/paging/Pages';
import type { Ask } from '@/core/paging/readPages';
import { wordsChanged } from '@/core/queries/changeWords';
import { network } from '@/platform/network';
import { usePages } from '@/ui';

import { Words } from './Words';

/** A list of the word book. It follows every change, and looks for news when the learner comes back to it. */
export function useWords(ask: Ask<VocabularyWord>): Pages<VocabularyWord> {
  const list = usePages(() => new Words(ask), { reloadsOnReturn: true });
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    // Under another page it waits for the learner's return.
    const catchUp = () => void (navigation?.isFocused() !== false && list.catchUp());
    const removals = [
      wordsChanged.listen((gone) => {
        list.follow(gone);
        catchUp();
      }),
      network.onReturn(catchUp),
    ];
    return () => removals.forEach((remove) => remove());
  }, [navigation, list]);
  return list.pages;
}
