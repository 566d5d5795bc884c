import { v2 } from '../http';
import { type Filled, must } from '../model/blank';
import { ConfigurationItem, Country, Level } from '../model/records';

/** The start-up reads go on trying: without them the app is half an app. */
const START_RETRIES = 20;

export const TeacherNote = { id: must(0), content: '' };
export type TeacherNote = Filled<typeof TeacherNote>;

/** What the learner wants teachers to know. */
const UserNotes = { room_notes: [TeacherNote], user_note: '' };
export type UserNotes = Filled<typeof UserNotes>;

export const configurations = {
  configurations: () => v2.get('/configurations', {}, [ConfigurationItem], START_RETRIES),
  getPhoneCodes: () => v2.get('/configurations/phone-codes', {}, [Country], START_RETRIES),
  getLevel: () => v2.get('/configurations/levels', {}, [Level], START_RETRIES),
  getNoteTeacher: () => v2.get('/configurations/room-notes', {}, [TeacherNote]),
  getUserSelectedNote: () => v2.get('/users/setting', {}, UserNotes),
  updateUserSetting: (fields: { room_note_ids: number[]; about_student: string }) =>
    v2.post('/users/setting', fields, UserNotes),
};
