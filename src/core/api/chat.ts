import { v1 } from '../http';
import type { MessageType } from '../model/enums';
import type { Id } from '../model/Id';
import type { StickerPackage } from '../model/records';
import type { ChatChannel, ChatSummary, ServerChatMessage } from '../model/socialRecords';
import { cursorParams } from './cursor';
import { path } from './path';

interface OutgoingMessage {
  message: string;
  message_type: MessageType;
  /** The message's id on this device. */
  nonce: string;
}

interface ChannelPage {
  channel_id: Id;
  limit: number;
  /** A message's id; the newest page without it. */
  before?: Id;
}

interface DirectChannel {
  type: 'direct';
  members: { id: Id; type: 'user' }[];
}

export const chat = {
  fetchListEmotion: () => v1.get<StickerPackage[]>('/chat/emotion-packages'),
  sendEmotion: (fields: { emotion_id: Id; room_id: string }) =>
    v1.post('/chat/emotions', { ...fields, nonce: String(Math.ceil(Date.now() / 1000)) }),
  roomMessage: ({ room_id, next }: { room_id: string; next?: string }) =>
    v1.get<ServerChatMessage[]>('/chat/messages', { room_id, ...cursorParams(next) }),
  channelSummary: () => v1.get<ChatSummary>('/chat/channels/summary'),
  channelMessages: ({ channel_id, limit, before }: ChannelPage) =>
    v1.get<ServerChatMessage[]>('/chat/channels/messages', { channel_id, limit, before }),
  sendRoomMessage: (fields: OutgoingMessage & { room_id: string }) => v1.post('/chat/messages', fields),
  sendChannelMessage: (fields: OutgoingMessage & { channel_id: Id; payload?: Record<string, unknown> }) =>
    v1.post('/chat/channels/messages', fields),
  getListChannel: (next?: string) => v1.get<ChatChannel[]>('/chat/channels', cursorParams(next)),
  getChannelUser: (channelId: Id) =>
    v1.get<{ my_participant_status?: { online_status: number } }>(path`/chat/channels/${channelId}`),
  postChannelUser: (fields: DirectChannel) =>
    v1.post<{ channel_id: string; channel_name: string }>('/chat/channels', fields),
};
