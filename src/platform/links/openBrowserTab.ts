import { isWebAddress } from './address';
import { openLink } from './openLink';

/** Shows a web page beside the app. */
export async function openBrowserTab(address: string): Promise<boolean> {
  return isWebAddress(address) && openLink(address);
}
