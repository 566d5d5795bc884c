import {
  errorCodeOf,
  expectSuccess,
  isRefusal,
  isSessionOver,
  isUnanswered,
  replyTo,
  type Sent,
  SessionOver,
  type Success,
} from './http';
import { session } from './session/session';

type Send<Args extends unknown[], Answer> = (...args: Args) => Promise<Sent<Answer> | Success<Answer>>;

/**
 * Gives what the lost answer would have brought, or `true` if nobody reads it. Nothing, or false, if the change hasn't
 * been made.
 */
type Find<Args extends unknown[], Answer> = (...args: Args) => Promise<Answer | false | undefined>;

/**
 * What it means that a change got no answer. It may have arrived all the same, and more than once: a browser sends by
 * itself what got no answer, and the app hears nothing of it. What the service would keep twice is then there twice,
 * unless it has a `nonce`.
 *
 * - `tell`: nobody can know. The learner reads that it failed, and decides.
 * - `repeat`: twice is the same as once, so it is sent once more.
 * - `gone`: the same, for what is to be deleted. With this code the service says that it knows of no such thing, which is
 *   as good.
 * - `find`: the service can tell whether it has been made. It is asked before the change is called failed, also after a
 *   refusal: what a browser has sent again is refused because of the first.
 * - `findFirst`: the same for what it would keep twice. It is also looked for before the same is sent again, whatever came
 *   in between. `keyOf` tells by what the same is known, if not by all of it.
 * - `nonce`: the service knows it again by the nonce that comes last, and counts it once. So it is sent once more, too;
 *   and the same keeps its nonce until there is an answer, unless that first one `isOver` by then, and of no use any more.
 *
 * With the last two each `write` remembers for itself what is in doubt, until the app is closed or loaded anew. It is made
 * once, outside components.
 */
type Lost<Args extends unknown[], Answer> =
  | 'tell'
  | 'repeat'
  | { gone: number }
  | { find: Find<Args, Answer> }
  | { findFirst: Find<Args, Answer>; keyOf?: (...args: Args) => string };

interface Nonce<Answer> {
  nonce: true;
  isOver?: (answer: NonNullable<Answer>) => boolean;
}

type Write<Args extends unknown[], Answer> = (...args: Args) => Promise<Success<Answer>>;

/** Sends what changes something, and raises its refusal, which can come with a success status. */
export function write<Content, Answer>(
  send: Send<[content: Content, nonce: string], Answer>,
  lost: Nonce<Answer>,
): Write<[content: Content], Answer>;
export function write<Args extends unknown[], Answer>(
  send: Send<Args, Answer>,
  lost: Lost<Args, Answer>,
): Write<Args, Answer>;
export function write(send: Send<never[], unknown>, lost: Lost<unknown[], unknown> | Nonce<unknown>): Change {
  const change: Change = async (...args) => expectSuccess(replyTo(await send(...(args as never[]))));
  if (lost === 'tell') return change;
  if (lost === 'repeat') return repeated(change);
  if ('gone' in lost) return untilGone(change, lost.gone);
  if ('find' in lost) return lookedUp(change, lost.find);
  if ('findFirst' in lost) return keptOnce(change, lost.findFirst, lost.keyOf);
  return knownAgain(change, lost.isOver);
}

type Change = Write<unknown[], unknown>;

const repeated =
  (change: Change): Change =>
  async (...args) => {
    try {
      return await change(...args);
    } catch (error) {
      if (!isUnanswered(error)) throw error;
      return change(...args);
    }
  };

const untilGone = (change: Change, notFound: number): Change => {
  const remove = repeated(change);
  return async (...args) => {
    try {
      return await remove(...args);
    } catch (error) {
      if (errorCodeOf(error) !== notFound) throw error;
      // Its message would tell the learner of a failure.
      return { error_code: 0, data: null };
    }
  };
};

/** Nothing if it isn't there, nor if nobody can tell. */
async function lookFor(find: Find<unknown[], unknown>, args: unknown[]): Promise<Success<unknown> | undefined> {
  const data = await find(...args).catch(() => undefined);
  return data === undefined || data === false ? undefined : { error_code: 0, data };
}

const lookedUp =
  (change: Change, find: Find<unknown[], unknown>): Change =>
  async (...args) => {
    try {
      return await change(...args);
    } catch (error) {
      const made = isSessionOver(error) ? undefined : await lookFor(find, args);
      if (!made) throw error;
      return made;
    }
  };

function keptOnce(
  change: Change,
  find: Find<unknown[], unknown>,
  keyOf: (...args: unknown[]) => string = (...args) => JSON.stringify(args),
): Change {
  const inDoubt = new Set<string>();
  session.onEnd(() => inDoubt.clear());
  return async (...args) => {
    const key = keyOf(...args);
    const { number } = session;
    const known = inDoubt.has(key) ? await lookFor(find, args) : undefined;
    // Nothing goes out in the name of the next learner.
    if (number !== session.number) throw new SessionOver();
    try {
      const kept = known ?? (await change(...args));
      inDoubt.delete(key);
      return kept;
    } catch (error) {
      // What was refused has not arrived.
      if (!isUnanswered(error)) throw error;
      inDoubt.add(key);
      const arrived = await lookFor(find, args);
      if (!arrived) throw error;
      inDoubt.delete(key);
      return arrived;
    }
  };
}

function knownAgain(change: Change, isOver?: Nonce<unknown>['isOver']): Change {
  const send = repeated(change);
  const unanswered = new Map<string, string>();
  session.onEnd(() => unanswered.clear());
  return async function place(content): Promise<Success<unknown>> {
    const text = JSON.stringify(content);
    const earlier = unanswered.get(text);
    const nonce = earlier ?? String(Date.now());
    unanswered.set(text, nonce);
    try {
      const answer = await send(content, nonce);
      unanswered.delete(text);
      return earlier && answer.data && isOver?.(answer.data) ? await place(content) : answer;
    } catch (error) {
      if (isRefusal(error)) unanswered.delete(text);
      throw error;
    }
  };
}
