import { memo } from 'react';
import { View } from 'react-native';

import { SaveMessageType } from '@/core/model/enums';
import type { SavedNote } from '@/core/model/socialRecords';
import { Divider } from '@/ui';

import { LessonOfNote } from './LessonOfNote';
import { NOTE_CARD } from './noteCard';
import { NoteEntry, type NoteEntryProps } from './NoteEntry';

interface ListNoteItemProps extends Pick<NoteEntryProps, 'handleEditNote' | 'handleDeleteNote'> {
  item: SavedNote;
}

/** What was kept of one lesson's chat, under that lesson; or a note of the learner's own. */
export const ListNoteItem = memo(({ item, ...handlers }: ListNoteItemProps) => {
  const isOfLesson = item.type === SaveMessageType.ROOM;
  return (
    <View style={NOTE_CARD}>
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
