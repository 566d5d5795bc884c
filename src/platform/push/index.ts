import { Listeners } from '../Listeners';
import { ServiceSocket } from '../ServiceSocket';
import { loadString, StorageKey } from '../storage';
import type { FromPushService, PushMessage, PushService, ToPushService } from './types';

export type * from './types';

const messages = new Listeners<PushMessage>();
const links = new Listeners<string>();

let token: string | undefined;

/** The address stays the same over restarts, for as long as the browser keeps it. */
function listen(): string {
  const own = loadString(StorageKey.FCM_TOKEN) || crypto.randomUUID();
  new ServiceSocket<FromPushService, ToPushService>('/push', {
    greet: () => ({ type: 'listen', token: own }),
    hear(event) {
      if (event.type === 'message') messages.tell(event.message);
      if (event.type === 'link') links.tell(event.url);
    },
  });
  return own;
}

/** A browser's pushes come from the service itself, while the page is open. */
export const push: PushService = {
  async getToken() {
    token ??= listen();
    return token;
  },
  onTokenRefresh: () => () => undefined,
  onMessage: messages.add,
  setBackgroundMessageHandler: () => undefined,
  onVoipToken: () => () => undefined,
  onLink: links.add,
};
