import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { SaveMessageType } from '@/core/model/enums';
import type { SavedNote } from '@/core/model/socialRecords';
import { Divider } from '@/ui';
import { column } from '@/ui/layout/column';
import { COLOR } from '@/ui/theme';

import { LessonOfNote } from './LessonOfNote';
import { NoteEntry, type NoteEntryProps } from './NoteEntry';

interface ListNoteItemProps extends Pick<NoteEntryProps, 'handleEditNote' | 'handleDeleteNote'> {
  item: SavedNote;
}

/** What was kept of one lesson's chat, under that lesson; or a note of the learner's own. */
export const ListNoteItem = memo(({ item, ...handlers }: ListNoteItemProps) => {
  const isOfLesson = item.type === SaveMessageType.ROOM;
  return (
    <View style={styles.card}>
      {isOfLesson && <LessonOfNote note={item} />}
      {item.contents.map(({ message_id, content }, place) => (
        <View key={message_id}>
          {(isOfLesson || place > 0) && <Divider />}
          <NoteEntry note={{ id: item.id, message_id, content }} place={place} {...handlers} />
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    ...column,
    // Above, so that whoever is led to a card sees its edge.
    marginTop: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: COLOR.gray[200],
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
});
