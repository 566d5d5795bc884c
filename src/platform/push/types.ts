/** One push message. Its data fields are all texts. */
export interface PushMessage {
  data?: PushData;
  notification?: { title?: string; body?: string };
}

export interface PushData {
  /** "ACCEPT_SCHEDULE_ROOM" is an incoming call; "PRIVATE_ROOM_CALLING" another kind; anything else a notification. */
  action?: string;
  /** JSON text of a `CallActionData` (calls only). */
  action_data?: string;
  title?: string;
  body?: string;
  /** Text with placeholders, each a name between two pairs of underscores. */
  body_with_params?: string;
  /** JSON text of the list that fills them. */
  params?: string;
  /** "1" or absent: shown while the app is in the foreground. */
  show_in_app?: string;
}

/** The lesson that a call push offers. */
export interface CallActionData {
  room_id?: string;
  topic_image?: string;
  topic_title?: string;
  topic_level?: number;
  /** Seconds that the call rings. */
  expired_in?: number;
  notification?: { body?: string };
  /** Written by the app. */
  uuid?: string;
}

/**
 * How a browser gets its pushes, and a phone without Firebase those of the local service: over the WebSocket `/push`, one
 * JSON text a message.
 *
 * As with a phone's push service, the address of a device is its push token: a long random text that the browser makes
 * once, keeps, and registers with the API under the learner's access token (`POST /user/push/register`, `fcm_token` and
 * `device_id`); `unregister` ends that, and so does a log-out that names the device. Registering it for another learner
 * takes it from the earlier one. On the socket the browser names its token, and the service sends what is meant for the
 * learner who has registered it, also when that happens after `listen`. What comes while nobody listens under a token
 * waits for up to 30 seconds. A call is also sent to every connection that begins to listen while it rings, as a tab does
 * that is opened beside another.
 */
export type ToPushService = { type: 'listen'; token: string } | { type: 'ping' };

export type FromPushService =
  | { type: 'message'; message: PushMessage }
  /** A link from outside, to be opened in the app. */
  | { type: 'link'; url: string }
  | { type: 'pong' };

/** Pushes to this device, whichever service brings them. */
export interface PushService {
  /** The device's push token; undefined when it gets none. */
  getToken(): Promise<string | undefined>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** Messages that arrive while the app is in the foreground. Returns the removal. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** Messages that arrive while it is not (phones only). */
  setBackgroundMessageHandler(handler: (message: PushMessage) => Promise<void>): void;
  /** Links from outside that arrive while the app is open, where the push service brings them. */
  onLink(listener: (url: string) => void): () => void;
}
