import { v2 } from '../http';
import type {
  BookingHistoryRecord,
  ClassHistoryRecord,
  EmbeddedPage,
  RecentLesson,
  TopicRecording,
} from '../model/afterLessonRecords';
import type { Id } from '../model/Id';
import { cursorParams } from './cursor';

export const history = {
  getTopLearner: (topic_id: Id) => v2.get<TopicRecording[]>('/topics/learner-histories', { topic_id }),
  listenRoomHistory: (history_id: Id) => v2.post<EmbeddedPage>('/room-history/user-histories/listen', { history_id }),
  roomHistories: (next?: string) => v2.get<ClassHistoryRecord[]>('/room-history/user-histories', cursorParams(next)),
  bookingHistories: (next?: string) =>
    v2.get<BookingHistoryRecord[]>('/topic-registrations/booking-histories', cursorParams(next)),
  bookHistoryofFriend: (user_id: Id) => v2.get<RecentLesson[]>('/user-histories/recent', { user_id }),
};
