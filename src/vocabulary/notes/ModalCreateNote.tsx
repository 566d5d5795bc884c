import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet, type BottomSheetRef, SheetHeader } from '@/ui';

import { NoteForm, type NoteFormProps } from './NoteForm';
import type { NoteReference } from './NoteReference';

type Opening = [mode: 'CREATE_NOTE'] | [mode: 'EDIT_NOTE', note: NoteReference];

export interface ModalCreateNoteRef {
  open: (...opening: Opening) => void;
  close: () => void;
}

interface ModalCreateNoteProps extends Pick<NoteFormProps, 'onAdd'> {
  ref: Ref<ModalCreateNoteRef>;
}

/** Writes a new note, or changes one. Each time it opens with a form of its own. */
export function ModalCreateNote({ ref, onAdd }: ModalCreateNoteProps) {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const last = useRef(0);
  const [{ number, opening }, setForm] = useState<{ number: number; opening: Opening }>({
    number: 0,
    opening: ['CREATE_NOTE'],
  });
  const [mode, note] = opening;
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(
    ref,
    () => ({
      open(...asked) {
        setForm({ number: ++last.current, opening: asked });
        sheet.current?.present();
      },
      close,
    }),
    [],
  );
  // A late answer leaves the form alone that has been opened since.
  const finish = () => number === last.current && close();
  return (
    <BottomSheet ref={sheet} height={1} hasHandle={false} pulledBy="nothing">
      <View style={{ paddingTop: top + 12 }}>
        <SheetHeader
          tx={mode === 'EDIT_NOTE' ? 'vocabulary.editNote' : 'vocabulary.createNote'}
          closeTestID="note.closeModal"
          onClose={close}
        />
      </View>
      <NoteForm key={number} note={note} onAdd={onAdd} onDone={finish} />
    </BottomSheet>
  );
}
