export { RoomOutlineView } from './content/RoomOutlineView';
export { EmotionOverlayView } from './stickers/EmotionOverlayView';
export { RoomStickerProvider, useSticker } from './stickers/RoomStickerProvider';
export { isStillTalking } from './tiles/talking';
