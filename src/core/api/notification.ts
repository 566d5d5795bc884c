import { v1 } from '../http';
import type { Id } from '../model/Id';
import type { NotificationStats } from '../model/records';
import type { InboxNotification } from '../model/socialRecords';
import { cursorParams } from './cursor';
import { path } from './path';

export const notification = {
  list: (next?: string) => v1.get<InboxNotification[]>('/user/notifications', { ...cursorParams(next), limit: 10 }),
  read: (id: Id) => v1.post(path`/user/notifications/${id}/read`),
  syncStats: () => v1.get<NotificationStats>('/user/notifications/stats'),
  resetStats: () => v1.post('/user/notifications/stats/reset'),
};
