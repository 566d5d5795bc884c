import { wait } from '@/core/wait';

/** What slides and app tell each other, as texts: {"event": one of these, "data": …}. */
const SlideBridgeEvent = {
  REFRESH_TOKEN: 'refresh-token',
  NEW_ACCESS_TOKEN: 'new-access-token',
  MEDIA_PLAYING: 'media-playing',
  MEDIA_CLOSED: 'media-closed',
} as const;

/** The slides expect their answer no sooner. */
const ANSWERS_AFTER_MS = 1000;

interface SlideBridgeNeighbours {
  /** A request in the learner's name: when the service no longer takes the access token, it is renewed on the way. */
  checkToken: () => Promise<unknown>;
  accessToken: () => string;
  post: (text: string) => void;
  onMediaPlaying: (isPlaying: boolean) => void;
}

function eventOf(text: string): unknown {
  try {
    return (JSON.parse(text) as { event?: unknown } | null)?.event;
  } catch (error) {
    console.warn('[SLIDES] not a message', error);
    return undefined;
  }
}

/** The app's side of the talk with the lesson's slides. */
export class SlideBridge {
  private neighbours: SlideBridgeNeighbours;
  private isChecking = false;

  constructor(neighbours: SlideBridgeNeighbours) {
    this.neighbours = neighbours;
  }

  receive = (text: string): void => {
    if (!text) return;
    const event = eventOf(text);
    if (event === SlideBridgeEvent.REFRESH_TOKEN) void this.answer();
    if (event === SlideBridgeEvent.MEDIA_PLAYING) this.neighbours.onMediaPlaying(true);
    if (event === SlideBridgeEvent.MEDIA_CLOSED) this.neighbours.onMediaPlaying(false);
  };

  /** Every question gets its answer, with whatever token there is by then. */
  private async answer(): Promise<void> {
    const { accessToken, post } = this.neighbours;
    await this.check();
    await wait(ANSWERS_AFTER_MS);
    post(JSON.stringify({ event: SlideBridgeEvent.NEW_ACCESS_TOKEN, data: { token: accessToken() } }));
  }

  /** Once at a time. */
  private async check(): Promise<void> {
    if (this.isChecking) return;
    this.isChecking = true;
    await this.neighbours.checkToken().catch(() => undefined);
    this.isChecking = false;
  }
}
