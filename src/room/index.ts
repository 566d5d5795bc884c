export { RoomOutlineView } from './content/RoomOutlineView';
export { StarRating } from './rating/StarRating';
export { EmotionOverlayView } from './stickers/EmotionOverlayView';
export { RoomStickerProvider, useSticker } from './stickers/RoomStickerProvider';
export { isStillTalking } from './tiles/talking';
