import { Linking } from 'react-native';

import { isOutsideAddress } from './address';

/** A double tap opens an address once. */
const DOUBLE_TAP_MS = 500;

let last: { address: string; at: number } | undefined;

/** Opens an address outside the app. Returns whether something took it. */
export async function openLink(address: string): Promise<boolean> {
  if (!isOutsideAddress(address)) return false;
  const at = Date.now();
  if (last?.address === address && at - last.at < DOUBLE_TAP_MS) return true;
  last = { address, at };
  try {
    await Linking.openURL(address);
    return true;
  } catch (error) {
    last = undefined;
    console.warn('[LINK] nothing opens', address, error);
    return false;
  }
}
