import { region, v2 } from '../http';
import type { Id } from '../model/Id';
import { Goal, MissingInformation, RegionInfo, UserRecord } from '../model/records';
import { SavedNote, SavedNotes } from '../model/socialRecords';
import { cursorParams } from './cursor';
import { path } from './path';

/** A remark of the learner's own, or a message of a lesson. */
export interface NewNote {
  content: string;
  room_id?: string;
  message_id?: string;
}

/** The note, and the entry within it. */
export interface NoteEntryKey {
  id: Id;
  message_id: string;
}

export interface NotePage {
  limit: number;
  /** The previous page's `next`. */
  before?: string;
}

/** Goals leave as their ids, and come back as records. */
export type ProfileChanges = Omit<Partial<UserRecord>, 'preference_hashtags'> & {
  preference_hashtags?: readonly number[];
};

export const user = {
  getInfo: () => v2.get('/users/me', {}, UserRecord),
  getChildInfo: () => v2.get('/users/me', {}, UserRecord),
  updateLanguage: (lang: string) => v2.post('/users/update-language', { lang }),
  deleteAccount: () => v2.post('/users/delete-identity'),
  updateInfo: (fields: ProfileChanges) => v2.patch('/users/update-profile', fields, UserRecord),
  updatePassword: (fields: { current_pass: string; new_pass: string }) => v2.post('/users/update-password', fields),
  /** 2 lets others listen to the learner's lessons, 1 does not. */
  postAllowAcceptListen: (public_histories: number) => v2.post('/users/setting', { public_histories }),
  getAllowAcceptListen: () => v2.get('/users/setting', {}, { public_histories: 0 }),
  resetGlobalUser: (level: number) => v2.get(path`/tests/reset-level/${level}`),
  getListAuthMethod: () => region.get('/info', {}, RegionInfo),
  fetchMissingInformation: () => v2.get('/users/missing-information', {}, MissingInformation),
  fetchPreferenceHashtags: (temp_level?: number | null) => v2.get('/users/preference-hashtags', { temp_level }, [Goal]),
  postUserSaveMessages: (fields: NewNote) => v2.post('/users/save-messages', fields, SavedNote),
  getUserSaveMessages: ({ limit, before }: NotePage) =>
    v2.get('/users/save-messages', { limit, before, ...cursorParams(before) }, SavedNotes),
  getUserSaveMessagesInRoom: ({ room_id }: { room_id: Id }) =>
    v2.get(path`/users/save-messages/${room_id}`, {}, [SavedNote]),
  putEditSaveMessages: ({ id, message_id, content }: NoteEntryKey & { content: string }) =>
    v2.put(path`/users/save-messages/${id}/${message_id}`, { content }, SavedNote),
  deleteUserSaveMessages: ({ id, message_id }: NoteEntryKey) =>
    v2.delete(path`/users/save-messages/${id}/${message_id}`),
};
