import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { $notifier } from '@/core/notices';
import { putEditSaveMessagesAction } from '@/core/store/noteActions';
import { store } from '@/core/store/store';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { KeyboardScrollView, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { NoteField } from './NoteField';
import type { NoteReference } from './NoteReference';

export interface NoteFormProps {
  /** The one that is changed. */
  note?: NoteReference;
  onAdd: (content: string) => Promise<unknown>;
  onDone: () => void;
}

/** A note's text, and the button that keeps it. */
export function NoteForm({ note, onAdd, onDone }: NoteFormProps) {
  const { t } = useTranslation();
  const [text, setText] = useState(note?.content ?? '');
  const save = useTask(
    (content: string) =>
      note
        ? store.dispatch(putEditSaveMessagesAction({ id: note.id, message_id: note.message_id, content }))
        : onAdd(content),
    // The store tells of a failure.
    () => undefined,
  );
  const complete = async () => {
    const content = text.trim();
    // The error of an earlier try.
    $notifier.hide();
    if (!content) return $notifier.error(t('vocabulary.noteEmpty'));
    if (content === note?.content.trim() || (await save.run(content))) onDone();
  };
  return (
    <KeyboardScrollView contentContainerStyle={styles.form}>
      <NoteField value={text} onChangeText={setText} isLocked={save.isBusy} />
      <MainButton tx="vocabulary.action_complete" look="blue" isLoading={save.isBusy} onPress={() => void complete()} />
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: SPACE.blocks, padding: SPACE.page },
});
