import { useNavigation } from '@react-navigation/native';

import type { VocabularyWord } from '@/core/model/topicRecords';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { WordIcon } from '@/ui/words';

import { actionOf, type WordList } from './actionOf';
import { askToDelete } from './askToDelete';

const LOOK = {
  save: { icon: 'bookmark2', name: 'vocabulary.bookmark_tab_remember', isSaved: false },
  unsave: { icon: 'vocabTab', name: 'vocabulary.bookmark_tab_remember', isSaved: true },
  take: { icon: 'vocabTab', name: 'vocabulary.delete_title', isSaved: undefined },
  edit: { icon: 'pen', name: 'vocabulary.bookmark_edit_vocab', isSaved: undefined },
} as const;

export interface WordActionsProps {
  item: VocabularyWord;
  /** Where it stands: among a topic's words, the remembered ones, or all. */
  type?: WordList;
  /** Saves a topic's word; in the other lists it takes the word out. */
  onPress: (word: VocabularyWord) => Promise<unknown>;
  /** Takes a topic's word out of the word book. */
  onUnsaved?: (word: VocabularyWord) => Promise<unknown>;
}

/** The icon on a word's card: the word comes into the word book, goes, or is changed. */
export function WordActions({ item, type, onPress, onUnsaved = onPress }: WordActionsProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const action = actionOf(item, type);
  const { isBusy, run } = useTask(action === 'unsave' ? onUnsaved : onPress);
  if (!action) return null;

  const { id: vocab_id, vocabulary, meaning = '' } = item;
  const { icon, name, isSaved } = LOOK[action];
  const change = () => void run(item);
  const press = {
    save: change,
    unsave: change,
    take: () => askToDelete(change),
    edit: () => navigation.navigate('UpdateVocab', { vocab_id, vocabulary, meaning }),
  };
  return (
    <WordIcon
      icon={action === 'take' && type === 'remembered' ? 'delete' : icon}
      label={`${t(name)}: ${vocabulary}`}
      isSaved={isSaved}
      isBusy={isBusy}
      onPress={press[action]}
    />
  );
}
