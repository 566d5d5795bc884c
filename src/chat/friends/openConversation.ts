import { api } from '@/core/api';
import { write } from '@/core/write';
import { $router } from '@/shell/router';

const open = write(api.chat.postChannelUser, 'repeat');

/** The chat with one other learner. It begins with its first opening, and opens only if it is still wanted then. */
export async function openConversation(id: number, isWanted: () => boolean): Promise<void> {
  const { data } = await open({ type: 'direct', members: [{ id, type: 'user' }] });
  if (!data || !isWanted()) return;
  const { channel_id, channel_name } = data;
  $router.push('ConversationScreen', { channel_id, channel_name });
}
