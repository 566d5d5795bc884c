import { Share } from 'react-native';

import type { ShareText } from './types';

export const shareText: ShareText = async (message) => {
  try {
    // Whoever closes the sheet again has been served, too.
    await Share.share({ message });
    return true;
  } catch {
    return false;
  }
};
