import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { deleteUserSaveMessagesAction } from '@/core/store/noteActions';
import { store } from '@/core/store/store';
import { MessageView, PagedList } from '@/ui';
import type { LongListRef } from '@/ui/list';

import { FLOATING_ROOM, FloatingBar, FloatingButton } from '../book/FloatingBar';
import { ListNoteItem } from './ListNoteItem';
import { ListNoteSkeletonView } from './ListNoteSkeletonView';
import { ModalCreateNote, type ModalCreateNoteRef } from './ModalCreateNote';
import { NotePages } from './NotePages';
import type { NoteReference } from './NoteReference';

const remove = ({ id, message_id }: NoteReference) => store.dispatch(deleteUserSaveMessagesAction({ id, message_id }));

/** What the learner has kept of lessons' chats, and notes of their own. */
export function ListNoteSaved() {
  const [pages] = useState(() => new NotePages());
  useEffect(() => pages.open(), [pages]);
  const { rows, isLoaded } = useStateOf(pages.state);

  const list = useRef<LongListRef>(null);
  const newest = rows[0]?.id;
  const seen = useRef(newest);
  // What has just been written or changed stands there.
  useEffect(() => {
    if (seen.current && seen.current !== newest) list.current?.scrollToIndex({ index: 0, animated: true });
    seen.current = newest;
  }, [newest]);

  const editor = useRef<ModalCreateNoteRef>(null);
  const edit = useCallback((note: NoteReference) => editor.current?.open('EDIT_NOTE', note), []);
  return (
    <View style={styles.page}>
      <PagedList
        ref={list}
        testID="note.listNote"
        pages={pages}
        renderItem={({ item }) => <ListNoteItem item={item} handleEditNote={edit} handleDeleteNote={remove} />}
        onEndReachedThreshold={0.4}
        skeleton={<ListNoteSkeletonView />}
        empty={<MessageView icon="bookmark3" tx="vocabulary.listNoteEmpty" />}
        contentContainerStyle={styles.rows}
      />
      {isLoaded && (
        <FloatingBar>
          <FloatingButton
            testID="note.createNote"
            icon="icPlus"
            tx="vocabulary.addNote"
            onPress={() => editor.current?.open('CREATE_NOTE')}
          />
        </FloatingBar>
      )}
      <ModalCreateNote ref={editor} onAdd={pages.add} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingTop: 4, paddingHorizontal: 16, paddingBottom: FLOATING_ROOM },
});
