import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { $notifier } from '@/core/notices';
import { postUserSaveMessagesAction, putEditSaveMessagesAction } from '@/core/store/noteActions';
import { store } from '@/core/store/store';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { KeyboardScrollView, MainButton } from '@/ui';

import { NoteField } from './NoteField';
import type { NoteReference } from './NoteReference';

interface NoteFormProps {
  /** The one that is changed. */
  note?: NoteReference;
  onDone: () => void;
}

export function NoteForm({ note, onDone }: NoteFormProps) {
  const { t } = useTranslation();
  const [text, setText] = useState(note?.content ?? '');
  const save = useTask(
    (content: string) =>
      note
        ? store.dispatch(putEditSaveMessagesAction({ id: note.id, message_id: note.message_id, content }))
        : store.dispatch(postUserSaveMessagesAction({ content })),
    // The store tells of a failure.
    () => undefined,
  );
  const complete = async () => {
    const content = text.trim();
    if (!content) return $notifier.error(t('vocabulary.noteEmpty'));
    if (content === note?.content.trim() || (await save.run(content))) onDone();
  };
  return (
    <KeyboardScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
      <NoteField value={text} onChangeText={setText} isLocked={save.isBusy} />
      <MainButton tx="vocabulary.action_complete" isLoading={save.isBusy} onPress={() => void complete()} />
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: 16, padding: 16 },
});
