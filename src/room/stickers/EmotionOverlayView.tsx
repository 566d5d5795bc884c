/** Under construction: the stickers that one person sends, over that person's picture. */
export const EmotionOverlayView = (_props: { uid: number }): null => null;
