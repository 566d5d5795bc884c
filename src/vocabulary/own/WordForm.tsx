import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { OwnWord } from '@/core/api/vocabulary';
import type { Envelope } from '@/core/http';
import { $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { $t } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { MainButton, Screen } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { SPACE } from '@/ui/layout/space';

import { GROUND } from '../ground';
import { askToDelete } from '../words/askToDelete';
import { WordCard } from './WordCard';

interface WordFormProps {
  /** As the word book has it. */
  word?: OwnWord;
  /** Told where a text is missing. */
  hint: string;
  save: (word: OwnWord) => Promise<Envelope<unknown>>;
  remove?: () => Promise<Envelope<unknown>>;
}

const HINT_SHOWS_FOR_MS = 2000;

/** A page for one word of the learner's own. It closes when the service has the change. */
export function WordForm({ word: known = { vocabulary: '', meaning: '' }, hint, save, remove }: WordFormProps) {
  const [word, setWord] = useState(known);
  const close = useClosePage();
  const { isBusy, run } = useTask(async (change: () => Promise<Envelope<unknown>>) => {
    const { message } = await change();
    // What has come of a lost answer has no message.
    $notifier.success(message || $t('profile.purchasehistory.success'));
    close();
  });
  const complete = () => {
    if (word.vocabulary && word.meaning) void run(() => save(word));
    else $notifier.error(hint, '', HINT_SHOWS_FOR_MS);
  };
  return (
    <Screen preset="scroll" safeAreaEdges={['bottom']} backgroundColor={GROUND} contentContainerStyle={styles.page}>
      <WordCard
        word={word}
        // What is typed now would go with the page.
        isLocked={isBusy}
        onChange={setWord}
        onDelete={remove && (() => askToDelete(() => void run(remove)))}
      />
      <MainButton
        tx="vocabulary.action_complete"
        look="blue"
        isLoading={isBusy}
        onPress={complete}
        style={styles.button}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { ...paddedColumn, flexGrow: 1, gap: SPACE.blocks, paddingVertical: 16 },
  button: { minHeight: 52 },
});
