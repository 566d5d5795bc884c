import { createContext, type ReactNode, useContext } from 'react';

import type { ROOM_TYPE } from '@/shell/router';

interface StickerPicker {
  onShow: () => void;
  onHide: () => void;
}

const Context = createContext<StickerPicker>({ onShow: () => undefined, onHide: () => undefined });

interface RoomStickerProviderProps {
  type: (typeof ROOM_TYPE)[keyof typeof ROOM_TYPE];
  /** Of a group room; the lesson's own is known. */
  roomId?: string;
  children: ReactNode;
}

/** Under construction: the floating choice of stickers. */
export const RoomStickerProvider = ({ children }: RoomStickerProviderProps) => children;

export const useSticker = (): StickerPicker => useContext(Context);
