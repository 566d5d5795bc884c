import { type Envelope, expectSuccess, isRefusal, type Success } from './http';
import { session } from './session/session';

/**
 * For what the service knows again by its `nonce`. A try without an answer may have arrived: when the same is sent again,
 * whatever came in between, it keeps its nonce, and counts once. Unless that first one `isOver` by then: it is of no use
 * any more, and the same is sent as new.
 */
export function withNonce<Content, Answer>(
  send: (content: Content, nonce: string) => Promise<Envelope<Answer>>,
  isOver = (_answer: Answer): boolean => false,
): (content: Content) => Promise<Success<Answer>> {
  const unanswered = new Map<string, string>();
  session.onEnd(() => unanswered.clear());

  return async function place(content): Promise<Success<Answer>> {
    const text = JSON.stringify(content);
    const earlier = unanswered.get(text);
    const nonce = earlier ?? String(Date.now());
    unanswered.set(text, nonce);
    try {
      const answer = expectSuccess(await send(content, nonce));
      unanswered.delete(text);
      return earlier && isOver(answer.data) ? await place(content) : answer;
    } catch (error) {
      if (isRefusal(error)) unanswered.delete(text);
      throw error;
    }
  };
}
