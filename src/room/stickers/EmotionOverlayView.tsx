/*
 * Listens for emotion messages and shows the sticker of the person with this `uid` for five
 * seconds. A message sets the address and starts a timer, and the timer clears the address, which
 * hides the overlay.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { store } from '@/core/store/store';
import { MQTTTopic, useMQTT } from '@/realtime';
import { Image, Motion } from '@/ui';
import { useLast } from '@/ui/motion/useLast';

const SHOWS_FOR_MS = 5000;

/** The stickers that one person sends, over that person's picture. */
export function EmotionOverlayView({ uid }: { uid: number }) {
  const events = useMQTT();
  const [address, setAddress] = useState<string>();
  // Keeps the last address after it is cleared, so the sticker does not vanish before it has
  // zoomed out.
  const picture = useLast(address);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = events.on(MQTTTopic.emotion, ({ sender, emotion_id }) => {
      const sticker = store.getState().configure.emotions.items[emotion_id];
      // An id that the store does not know is ignored, and a sticker already showing stays.
      if (sender.id !== uid || !sticker) return;
      setAddress(sticker.image_url);
      // A sticker sent 3 seconds after another shows until second 8; the old timer would hide it
      // at second 5.
      clearTimeout(timer);
      timer = setTimeout(setAddress, SHOWS_FOR_MS, undefined);
    });
    // Runs for a new `uid` too, so one person's sticker does not stay over another's picture.
    return () => {
      stop();
      clearTimeout(timer);
      setAddress(undefined);
    };
  }, [events, uid]);
  return (
    <Motion isShown={address !== undefined} from="zoom" style={styles.cover} pointerEvents="none" aria-hidden>
      <Image source={picture ?? ''} resizeMode="contain" style={styles.sticker} />
    </Motion>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  sticker: { width: '90%', height: '90%' },
});
