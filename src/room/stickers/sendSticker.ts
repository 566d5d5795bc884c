import { api } from '@/core/api';
import type { Sticker } from '@/core/model/records';

/** Everybody in the room sees it by the event that follows. One that fails is not worth a word during a lesson. */
export const sendSticker = ({ id }: Sticker, roomId = ''): void =>
  void api.chat.sendEmotion({ emotion_id: id, room_id: roomId }).catch(() => undefined);
