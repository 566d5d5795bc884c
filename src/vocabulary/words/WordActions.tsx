import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { Icon } from '@/ui';

import { actionOf } from './actionOf';
import { askToDelete } from './askToDelete';
import type { ListVocabItemProps } from './ListVocabItem';

/** The icon on a word's card: the word comes into the word book, goes, or is changed. */
export function WordActions({ item, type, onPress, onUnsaved = onPress }: ListVocabItemProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const action = actionOf(item, type);
  const { isBusy, run } = useTask(action === 'unsave' ? onUnsaved : onPress);
  const { id: vocab_id, vocabulary, meaning = '' } = item;

  const press = {
    save: () => void run(item),
    unsave: () => void run(item),
    take: () => askToDelete(() => void run(item)),
    edit: () => navigation.navigate('UpdateVocab', { vocab_id, vocabulary, meaning }),
  };
  if (!action) return null;
  const isBookmark = type === 'topic' && action !== 'edit';
  const name = t(
    isBookmark
      ? 'vocabulary.bookmark_tab_remember'
      : action === 'edit'
        ? 'vocabulary.bookmark_edit_vocab'
        : 'vocabulary.delete_title',
  );
  return (
    <Icon
      icon={action === 'edit' ? 'pen' : action === 'save' ? 'bookmark2' : type === 'remembered' ? 'delete' : 'vocabTab'}
      size={24}
      role={isBookmark ? 'switch' : undefined}
      aria-checked={isBookmark ? action === 'unsave' : undefined}
      accessibilityLabel={`${name}: ${vocabulary}`}
      aria-busy={isBusy}
      onPress={press[action]}
      containerStyle={[styles.button, isBusy && styles.busy]}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, end: 0, width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  busy: { opacity: 0.5 },
});
