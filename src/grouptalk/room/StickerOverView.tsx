import { memo, useEffect, useState } from 'react';

import { store } from '@/core/store/store';
import { MQTTTopic, useMQTT } from '@/realtime';

import { RisingSticker } from './RisingSticker';

const SHOWS_FOR_MS = 5000;

/** The newest sticker that a member has sent, rising over the room. */
export const StickerOverView = memo(function StickerOverView() {
  const events = useMQTT();
  const [sent, setSent] = useState<{ address: string; number: number }>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = events.on(MQTTTopic.emotion, ({ emotion_id }) => {
      const sticker = store.getState().configure.emotions.items[emotion_id];
      if (!sticker) return;
      setSent((last) => ({ address: sticker.image_url, number: (last?.number ?? 0) + 1 }));
      clearTimeout(timer);
      timer = setTimeout(setSent, SHOWS_FOR_MS, undefined);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [events]);
  return sent && <RisingSticker key={sent.number} address={sent.address} />;
});
