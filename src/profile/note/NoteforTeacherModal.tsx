import { useFocusEffect } from '@react-navigation/native';
import { type Ref, useCallback, useState } from 'react';

import { BottomSheet, type BottomSheetRef, SheetHeader, useSheet } from '@/ui';

import { NoteForm } from './NoteForm';
import { NoteForTeacher } from './NoteForTeacher';

/** Tells teachers how the learner likes to learn. What was ticked and written stays as long as its screen. */
export function NoteforTeacherModal({ ref }: { ref: Ref<BottomSheetRef> }) {
  const sheet = useSheet(ref);
  const [note] = useState(() => new NoteForTeacher());
  // Whoever opens the sheet finds it ready; a failure is made up for then.
  useFocusEffect(useCallback(() => void note.load().catch(() => undefined), [note]));
  const close = () => sheet.current?.dismiss();
  return (
    <BottomSheet ref={sheet}>
      <SheetHeader tx="profile.noteforteacher" onClose={close} />
      <NoteForm note={note} onSaved={close} />
    </BottomSheet>
  );
}
