import { api } from '@/core/api';
import { session } from '@/core/session/session';
import { selectIsAuthorized } from '@/core/store/accessors';
import { isGlobalUser } from '@/core/store/segments';
import { store } from '@/core/store/store';
import { fetchUserMeAction } from '@/core/store/userSlice';
import type { PushService } from '@/platform/push/types';
import { $router, onPageChange } from '@/shell/router';

import { type EventChannel, MQTTTopic } from '../mqtt/types';
import { PopupQueue } from './PopupQueue';
import { popupSource } from './popupSource';

const learner = {
  isAuthorized: () => selectIsAuthorized(store.getState()),
  isGlobal: () => isGlobalUser(store.getState().USER.current),
  refresh: () => store.dispatch(fetchUserMeAction()),
};

const screens = {
  isInRoom: $router.canExitApp,
  count: $router.count,
  onChange: onPageChange,
};

/** After these events the service may hold new popups for the learner. */
const NEWS = [MQTTTopic.connected, MQTTTopic.level_up, MQTTTopic.receivedPopup, MQTTTopic.scheduleCancellable];

/** The app's popup queue, fed by the service's events and pushes. */
export function makePopupQueue(
  events: Pick<EventChannel, 'on'>,
  pushes: Pick<PushService, 'onMessage'>,
  isFree: () => boolean,
): PopupQueue {
  const queue = new PopupQueue(popupSource(api.popup, learner), { ...screens, isFree });
  for (const event of NEWS) events.on(event, queue.fetchPending);
  pushes.onMessage(queue.fetchPending);
  session.onEnd(queue.clear);
  return queue;
}
