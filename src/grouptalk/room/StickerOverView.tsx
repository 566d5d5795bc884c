/** The stickers that the members send, rising over the room. */
export function StickerOverView() {
  return null;
}
