import { useRoom } from '@/realtime';
import { isTablet } from '@/ui/layout/deviceLayout';

import { sendSticker } from '../stickers/sendSticker';
import { StickerShelf } from '../stickers/StickerShelf';

/** One sticker is sent at a time: then the learner wants to see it over the picture again. */
export function EmojiTab({ onSent }: { onSent: () => void }) {
  const { room } = useRoom();
  return (
    <StickerShelf
      columns={isTablet ? 4 : 3}
      strip={isTablet ? 'top' : 'bottom'}
      onPick={(sticker) => {
        sendSticker(sticker, room?.id);
        onSent();
      }}
    />
  );
}
