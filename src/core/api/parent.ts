import { v2 } from '../http';
import type { Id } from '../model/Id';
import { cursorParams } from './cursor';

export const parent = {
  convertToParent: () => v2.post('/parent/convert-to-parent'),
  createChild: (fields: Record<string, unknown>) => v2.post('/parent/create-child', fields),
  loginChild: (id: Id) => v2.post('/parent/login-child', { id }),
  parentInfo: () => v2.get('/parent/info'),
  getChildSummary: (user_id: Id) => v2.get('/parent/child-summary', { user_id }),
  getLearningProgress: (user_id: Id, start_time: number, end_time: number) =>
    v2.get('/parent/child-learning-progress', { user_id, start_time, end_time }),
  getChildHistory: (user_id: Id, start_time: number, end_time: number, type: number, next?: string) =>
    v2.get('/parent/child-histories', { ...cursorParams(next), user_id, start_time, end_time, type, limit: 20 }),
  getPackageInventoryStatus: (user_id: Id) => v2.get('/parent/child-package-inventory/stats', { user_id }),
};
