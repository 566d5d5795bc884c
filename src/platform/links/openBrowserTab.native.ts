import { openBrowserAsync } from 'expo-web-browser';

import { isWebAddress } from './address';
import { openLink } from './openLink';

/** Shows a web page over the app, which goes on beneath it. */
export async function openBrowserTab(address: string): Promise<boolean> {
  if (!isWebAddress(address)) return false;
  try {
    await openBrowserAsync(address);
    return true;
  } catch {
    // A device without a browser that can do this may still have one of its own.
    return openLink(address);
  }
}
