import type { Id } from '@/core/model/Id';

import type { PopupItem } from './types';

/** The quiz of a lesson once more, as it was offered after the lesson. Only one offer waits at a time. */
export const quizOffer = ({ quiz_id, room_id = '' }: { quiz_id?: Id; room_id?: string }): PopupItem => ({
  type: 'quiz',
  id: 'QUIZ',
  roomId: room_id,
  extraData: { is_completed: true, quiz_id, room_id, objectives: [] },
});
