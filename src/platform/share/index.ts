import type { ShareText } from './types';

/** What a browser says of a sheet that was closed, or is still open. */
const CLOSED = ['AbortError', 'InvalidStateError'];

export const shareText: ShareText = async (text) => {
  if (!('share' in navigator)) return false;
  try {
    await navigator.share({ text });
    return true;
  } catch (error) {
    return error instanceof DOMException && CLOSED.includes(error.name);
  }
};
