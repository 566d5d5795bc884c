import { pushRegistration } from '../services';

/** For the screens that sign a learner in or out. */
export const usePushNotification = () => ({
  registerToken: pushRegistration.registerToken,
  unregisterAll: pushRegistration.unregisterAll,
});
