import { useEffect } from 'react';

import { api } from '@/core/api';
import type { VocabularyWord } from '@/core/model/topicRecords';
import { Pages } from '@/core/paging/Pages';
import { useStateOf } from '@/core/State';
import { network } from '@/platform/network';
import { FailureView, Screen, usePages } from '@/ui';

import { CardTable } from './CardTable';
import { LoadingCard } from './LoadingCard';
import { NoCards } from './NoCards';

/** The newest words of the word book as cards. They stay as they came: none leaves while it is being learnt. */
export function LearnNewVocabScreen() {
  const pages = usePages(() => new Pages<VocabularyWord>(api.vocabulary.getVocabAll));
  const { rows, isLoaded, failed } = useStateOf(pages.state);
  useEffect(() => (failed ? network.onReturn(pages.reload) : undefined), [failed, pages]);
  return (
    <Screen safeAreaEdges={['bottom']}>
      {rows.length > 0 ? (
        <CardTable words={rows} />
      ) : isLoaded ? (
        <NoCards />
      ) : failed ? (
        <FailureView onRetry={() => void pages.refresh()} />
      ) : (
        <LoadingCard />
      )}
    </Screen>
  );
}
