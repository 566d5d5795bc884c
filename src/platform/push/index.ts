import { randomUUID } from '../randomUUID';
import { ServiceSocket } from '../ServiceSocket';
import { Signal } from '../Signal';
import { loadString, StorageKey } from '../storage';
import type { FromPushService, PushMessage, PushService, ToPushService } from './types';

export type * from './types';

const messages = new Signal<PushMessage>();
const links = new Signal<string>();

let token: string | undefined;

/** The address stays the same over restarts, for as long as the browser keeps it. */
function listen(): string {
  const own = loadString(StorageKey.FCM_TOKEN) || randomUUID();
  new ServiceSocket<FromPushService, ToPushService>('/push', {
    greet: () => ({ type: 'listen', token: own }),
    hear(event) {
      if (event.type === 'message') messages.emit(event.message);
      if (event.type === 'link') links.emit(event.url);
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
  onMessage: messages.listen,
  setBackgroundMessageHandler: () => undefined,
  onLink: links.listen,
};
