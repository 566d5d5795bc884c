import { v2 } from '../http';
import type { ConfigurationItem, Country, Level } from '../model/records';

/** The start-up reads go on trying: without them the app is half an app. */
const START_RETRIES = 20;

export interface TeacherNote {
  id: number;
  content: string;
}

/** What the learner wants teachers to know. */
interface UserNotes {
  room_notes: TeacherNote[];
  user_note: string;
}

export const configurations = {
  configurations: () => v2.get<ConfigurationItem[]>('/configurations', undefined, START_RETRIES),
  getPhoneCodes: () => v2.get<Country[]>('/configurations/phone-codes', undefined, START_RETRIES),
  getLevel: () => v2.get<Level[]>('/configurations/levels', undefined, START_RETRIES),
  getNoteTeacher: () => v2.get<TeacherNote[]>('/configurations/room-notes'),
  getUserSelectedNote: () => v2.get<UserNotes>('/users/setting'),
  updateUserSetting: (fields: { room_note_ids: number[]; about_student: string }) =>
    v2.post<UserNotes>('/users/setting', fields),
};
