/*
 * Holds one sticker picker for a whole room and shares its opening and closing through a context.
 * A child calls `onShow`, the picker appears beside the children, and a choice hides it and sends
 * the sticker.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

import { useRoom } from '@/realtime';
import { ROOM_TYPE } from '@/shell/router';

import { ListStickersView } from './ListStickersView';
import { sendSticker } from './sendSticker';

interface UseSticker {
  onShow: () => void;
  onHide: () => void;
}

/**
 * Outside a provider both calls do nothing instead of failing.
 */
const Context = createContext<UseSticker>({ onShow: () => undefined, onHide: () => undefined });

interface RoomStickerProviderProps {
  type: (typeof ROOM_TYPE)[keyof typeof ROOM_TYPE];
  /** Of a group room; the lesson's own is known. */
  roomId?: string;
  children: ReactNode;
}

/** Lets anything in a room open the choice of stickers; the chosen one goes to that room. */
export function RoomStickerProvider({ type, roomId, children }: RoomStickerProviderProps) {
  const lessonId = useRoom().room?.id;
  const [isShown, setShown] = useState(false);
  // Made once, so the context's value keeps its identity and opening the picker does not render
  // every user of it again.
  const [picker] = useState(() => ({ onShow: () => setShown(true), onHide: () => setShown(false) }));
  // Closes the picker when the lesson ends. In a group room without a lesson this runs once at the
  // start, so a picker opened later stays open.
  useEffect(() => {
    if (!lessonId) picker.onHide();
  }, [lessonId, picker]);
  return (
    <Context value={picker}>
      {children}
      <ListStickersView
        isShown={isShown}
        onClose={picker.onHide}
        onSelected={(sticker) => {
          picker.onHide();
          // Either id may be undefined here; it is passed on as it is.
          sendSticker(sticker, type === ROOM_TYPE.COMMUNITY_ROOM ? roomId : lessonId);
        }}
      />
    </Context>
  );
}

export const useSticker = (): UseSticker => useContext(Context);
