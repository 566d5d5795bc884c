import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { untilAnswered } from '@/core/untilAnswered';
import { useTask } from '@/core/useTask';
import { useTranslation } from '@/i18n';
import { I18Text, MainButton, TextField } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import type { NoteForTeacher } from './NoteForTeacher';
import { NoteRow } from './NoteRow';

const MOST_LETTERS = 150;

export function NoteForm({ note, onSaved }: { note: NoteForTeacher; onSaved: () => void }) {
  const { t } = useTranslation();
  const { options, ticked, isOther, saved, text } = useStateOf(note.state);
  useEffect(() => untilAnswered(() => note.makeUp()), [note]);
  const save = useTask(async () => {
    if (await note.save()) onSaved();
  });
  return (
    <View style={styles.form}>
      {options.map(({ id, content }) => (
        <NoteRow key={id} content={content} isTicked={ticked.includes(id)} onPress={() => note.toggle(id)} />
      ))}
      <NoteRow content={t('common.other')} isTicked={isOther} onPress={note.toggleOther} />
      {isOther && (
        <View style={styles.other}>
          {saved !== '' && <I18Text text={`- ${saved}`} />}
          <TextField
            placeholderTx="common.enter"
            autoCapitalize="sentences"
            autoCorrect
            multiline
            maxLength={MOST_LETTERS}
            value={text}
            onChangeText={note.write}
          />
        </View>
      )}
      <MainButton
        tx="profile.save"
        look="blue"
        isLoading={save.isBusy}
        onPress={() => void save.run()}
        style={styles.save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: SPACE.page, paddingVertical: 12 },
  /** Below the words of the row. */
  other: { gap: 8, paddingTop: 4, paddingStart: 36 },
  save: { marginTop: 16 },
});
