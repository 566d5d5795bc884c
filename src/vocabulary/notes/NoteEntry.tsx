import { StyleSheet, View } from 'react-native';

import { $alert } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { I18Text, Icon } from '@/ui';

import type { NoteReference } from './NoteReference';

export interface NoteEntryProps {
  note: NoteReference;
  /** In its card, from 0. */
  place: number;
  handleEditNote: (note: NoteReference) => void;
  handleDeleteNote: (note: NoteReference) => Promise<unknown>;
}

/** One text of a card, and what can be done with it. */
export function NoteEntry({ note, place, handleEditNote, handleDeleteNote }: NoteEntryProps) {
  const { t } = useTranslation();
  // The store tells of a failure.
  const { isBusy, run } = useTask(handleDeleteNote, () => undefined);
  const askToDelete = () =>
    $alert.show('', t('vocabulary.confirmDeleteNote'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('common.ok'), style: 'destructive', onPress: () => void run(note) },
    ]);
  return (
    <View style={[styles.entry, isBusy && styles.busy]}>
      <I18Text text={note.content} />
      <View style={styles.actions}>
        <Icon
          icon="edit"
          size={20}
          testID={`note.edit_note_${place}`}
          accessibilityLabel={`${t('vocabulary.editNote')}: ${note.content}`}
          onPress={() => handleEditNote(note)}
          containerStyle={styles.action}
        />
        <Icon
          icon="delete"
          size={20}
          testID={`note.delete_note_${place}`}
          accessibilityLabel={`${t('relation.remove')}: ${note.content}`}
          aria-busy={isBusy}
          onPress={askToDelete}
          containerStyle={styles.action}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { paddingTop: 14, paddingBottom: 8, gap: 4 },
  busy: { opacity: 0.5 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginEnd: -6 },
  action: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
