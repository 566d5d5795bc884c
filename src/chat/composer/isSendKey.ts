type Key = Pick<KeyboardEvent, 'key' | 'shiftKey' | 'isComposing' | 'keyCode'>;

/** Safari's sign for an Enter that ends a word put together of several keys, as Vietnamese ones are. */
const COMPOSING = 229;

/** Enter sends, with Shift it begins a new line. */
export const isSendKey = ({ key, shiftKey, isComposing, keyCode }: Key): boolean =>
  key === 'Enter' && !shiftKey && !isComposing && keyCode !== COMPOSING;
