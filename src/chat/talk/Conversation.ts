import { Latest } from '@/core/Latest';
import type { ServerChatMessage } from '@/core/model/socialRecords';
import { session } from '@/core/session/session';
import { State } from '@/core/State';

import { type ChatViewMessage, keyOf, type SendingState, transformToChatViewMessage } from './ChatViewMessage';

/** Leads to the page before; absent when there is none. */
type Cursor = string | number;

export interface TalkPage {
  /** Newest first. */
  messages: readonly ServerChatMessage[];
  cursor?: Cursor;
}

/** Whether the newest page is there, or why not: without it, no messages don't mean that nobody has written. */
export type Beginning = 'loading' | 'loaded' | { error: unknown };

/** Where a conversation is kept. */
export interface TalkSource {
  load(cursor?: Cursor): Promise<TalkPage>;
  /** Raises when the message could not be sent. */
  send(message: ChatViewMessage): Promise<unknown>;
}

const SENDING: SendingState = { pending: true, sent: false, received: false, error: false };
const SENT: SendingState = { pending: false, sent: true };
const RECEIVED: SendingState = { pending: false, sent: true, received: true, error: false };
const FAILED: SendingState = { pending: false, sent: false, error: true };

/** What arrives within this time is shown at once: a burst must not keep the learner's taps waiting. */
const GATHERS_FOR_MS = 50;
/** So many of the newest messages stay while nobody looks. */
const KEPT = 20;

const isOpenEnded = ({ pending, error }: SendingState): boolean => pending === true || error === true;

/** The messages of one chat, newest first: pages from the service, what arrives, and what this device sends. */
export class Conversation {
  readonly messages = new State<readonly ChatViewMessage[]>([]);
  /** Messages that came in since it was last set to 0. */
  readonly messageCountBadge = new State(0);
  readonly beginning = new State<Beginning>('loading');
  private source: TalkSource;
  private cursor: Cursor | undefined;
  /** After a rest the cursor has to come anew, with the newest page. */
  private hasCursor = false;
  private newestPage = new Latest();
  private refreshing = Promise.resolve();
  private goingBack: Promise<boolean> | undefined;
  private arrived: ServerChatMessage[] = [];
  private sending = Promise.resolve();

  constructor(source: TalkSource) {
    this.source = source;
  }

  /** Fetches the newest page. What is on its way, has failed or came meanwhile stays. */
  refresh = (): Promise<void> => (this.refreshing = this.takeNewest());

  /** False when the page before could not be had; true once it is there, or when there is none. */
  loadEarlier = (): Promise<boolean> =>
    (this.goingBack ??= this.takeEarlier().finally(() => (this.goingBack = undefined)));

  /** A message has come in: somebody else's, or this device's own as the service passes it on. */
  receive = (message: ServerChatMessage): void => {
    if (this.arrived.length === 0) setTimeout(this.takeIn, GATHERS_FOR_MS);
    this.arrived.push(message);
  };

  /** One after the other: the others see messages in the order in which the service gets them. */
  send = (messages: readonly ChatViewMessage[]): Promise<void> => {
    const sending = messages.map((message) => ({ ...message, ...SENDING, text: message.text.trim() }));
    this.messages.set([...sending, ...this.messages.get()]);
    const { number } = session;
    return (this.sending = this.sending.then(async () => {
      // What still waits when the learner signs out is not for the next one to send.
      if (number === session.number) await Promise.all(sending.map(this.post));
    }));
  };

  resend = (message: ChatViewMessage): Promise<void> => {
    this.mark([keyOf(message)], SENDING);
    return this.post(message);
  };

  /** Nobody looks any more. What is still on its way shows its outcome the next time. */
  rest = (): void => {
    this.hasCursor = false;
    this.messages.set(this.messages.get().filter((message, index) => index < KEPT || isOpenEnded(message)));
  };

  private async takeNewest(): Promise<void> {
    const isLatest = this.newestPage.ask();
    // What is on its way now may reach the service later than this question.
    const known = new Set(
      this.messages
        .get()
        .filter((message) => !isOpenEnded(message))
        .map(keyOf),
    );
    if (this.beginning.get() !== 'loaded') this.beginning.set('loading');
    let error: unknown;
    const page = await this.load().catch((failure: unknown) => void (error = failure));
    if (!isLatest()) return;
    if (this.beginning.get() === 'loading') this.beginning.set(page ? 'loaded' : { error });
    if (!page) return;
    const newest = transformToChatViewMessage(page.messages);
    const keys = new Set(newest.map(keyOf));
    const shown = this.messages.get();
    const last = newest.at(-1);
    const seam = last ? shown.findIndex((message) => keyOf(message) === keyOf(last)) + 1 : 0;
    const earlier = seam > 0 ? shown.slice(seam) : [];
    const others = shown.slice(0, seam || undefined).filter((message) => !keys.has(keyOf(message)));
    const kept = others.filter((message) => isOpenEnded(message) || !known.has(keyOf(message)));
    if (earlier.length === 0 || !this.hasCursor) this.cursor = page.cursor;
    this.hasCursor = true;
    this.messages.set([...kept, ...newest, ...earlier]);
  }

  private async takeEarlier(): Promise<boolean> {
    await this.refreshing;
    if (!this.hasCursor) {
      await this.refresh();
      return this.hasCursor;
    }
    const { cursor } = this;
    if (cursor === undefined) return true;
    const page = await this.load(cursor).catch(() => undefined);
    // The newest page may have come anew, and this one no longer follows.
    if (!page || this.cursor !== cursor) return false;
    this.cursor = page.cursor;
    const shown = this.messages.get();
    const known = new Set(shown.map(keyOf));
    const earlier = transformToChatViewMessage(page.messages).filter((message) => !known.has(keyOf(message)));
    this.messages.set([...shown, ...earlier]);
    return true;
  }

  private async load(cursor?: Cursor): Promise<TalkPage> {
    try {
      return await this.source.load(cursor);
    } catch (error) {
      console.warn('[CHAT] load', error);
      throw error;
    }
  }

  private post = async (message: ChatViewMessage): Promise<void> => {
    try {
      await this.source.send(message);
      this.mark([keyOf(message)], SENT);
    } catch (error) {
      console.warn('[CHAT] send', error);
      this.mark([keyOf(message)], FAILED);
    }
  };

  private takeIn = (): void => {
    const arrived = transformToChatViewMessage(this.arrived);
    this.arrived = [];
    this.messageCountBadge.set(this.messageCountBadge.get() + arrived.length);
    const known = new Set(this.messages.get().map(keyOf));
    this.mark(arrived.map(keyOf), RECEIVED);
    const fresh = new Map(arrived.map((message) => [keyOf(message), message]));
    const added = [...fresh.values()].filter((message) => !known.has(keyOf(message)));
    if (added.length > 0) this.messages.set([...added.reverse(), ...this.messages.get()]);
  };

  private mark(keys: readonly string[], state: SendingState): void {
    const marked = new Set(keys);
    const messages = this.messages.get();
    if (!messages.some((message) => marked.has(keyOf(message)))) return;
    this.messages.set(
      messages.map((message) => {
        // Its answer was lost, but the service has it.
        const isWrong = state === FAILED && message.received;
        return marked.has(keyOf(message)) && !isWrong ? { ...message, ...state } : message;
      }),
    );
  }
}
