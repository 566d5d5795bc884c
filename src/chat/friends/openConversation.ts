import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { $router } from '@/shell/router';

/** The chat with one other learner. It begins with its first opening. */
export async function openConversation(id: number): Promise<void> {
  const { data } = expectSuccess(await api.chat.postChannelUser({ type: 'direct', members: [{ id, type: 'user' }] }));
  if (data) $router.push('ConversationScreen', { channel_id: data.channel_id, channel_name: data.channel_name });
}
