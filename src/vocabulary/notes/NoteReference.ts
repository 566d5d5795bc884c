import type { SavedNote } from '@/core/model/socialRecords';

/** One text of a saved note: what is changed and deleted. */
export interface NoteReference {
  id: SavedNote['id'];
  message_id: string;
  content: string;
}
