import { v2 } from '../http';
import {
  BookingHistoryRecord,
  ClassHistoryRecord,
  EmbeddedPage,
  RecentLesson,
  TopicRecording,
} from '../model/afterLessonRecords';
import type { Id } from '../model/Id';
import { cursorParams } from './cursor';

export const history = {
  getTopLearner: (topic_id: Id) => v2.get('/topics/learner-histories', { topic_id }, [TopicRecording]),
  listenRoomHistory: (history_id: Id) =>
    v2.inquire('/room-history/user-histories/listen', { history_id }, EmbeddedPage),
  roomHistories: (next?: string) => v2.get('/room-history/user-histories', cursorParams(next), [ClassHistoryRecord]),
  bookingHistories: (next?: string) =>
    v2.get('/topic-registrations/booking-histories', cursorParams(next), [BookingHistoryRecord]),
  bookHistoryofFriend: (user_id: Id) => v2.get('/user-histories/recent', { user_id }, [RecentLesson]),
};
