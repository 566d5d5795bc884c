import { Platform } from 'react-native';

/** For a view that stays though it is not to be seen: keys and screen readers pass it by. */
export const outOfReach = (isAway: boolean) => ({
  'aria-hidden': isAway,
  ...(Platform.OS === 'web' && { inert: isAway }),
});
