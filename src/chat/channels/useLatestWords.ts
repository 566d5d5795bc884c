import { useEffect } from 'react';

import type { ChatChannel } from '@/core/model/socialRecords';
import type { Pages } from '@/core/paging/Pages';
import { MQTTTopic, useMQTT } from '@/realtime';

/** While the list stands, a conversation in which something is said comes to its top. */
export function useLatestWords(channels: Pages<ChatChannel>): void {
  const events = useMQTT();
  useEffect(() => {
    const removals = [
      events.on(MQTTTopic.channelMessage, ({ channel_id, message, sent_at }) => {
        const row = channels.state.get().rows.find((channel) => channel.channel_id === channel_id);
        if (!row) return void channels.reload();
        channels.remove(channels.keyOf(row));
        channels.put({ ...row, last_message: { message, sent_at } });
      }),
      // What was said while there was no connection.
      events.on(MQTTTopic.connected, () => void channels.reload()),
    ];
    return () => removals.forEach((remove) => remove());
  }, [channels, events]);
}
