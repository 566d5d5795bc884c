import { Linking } from 'react-native';

import { isOutsideAddress } from './address';

/** Opens an address outside the app. Returns whether something took it. */
export async function openLink(address: string): Promise<boolean> {
  if (!isOutsideAddress(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch (error) {
    console.warn('[LINK] nothing opens', address, error);
    return false;
  }
}
