/** What has been out for longer may never be answered: then it is better asked anew. */
const SHARED_FOR_MS = 2000;

const running = new Map<string, { askedAt: number; answer: Promise<unknown> }>();

/** Whoever asks what somebody else is just asking gets the same answer. */
export function askOnce<T>(question: string, ask: () => Promise<T>): Promise<T> {
  const known = running.get(question);
  if (known && Date.now() - known.askedAt < SHARED_FOR_MS) return known.answer as Promise<T>;
  const answer = ask().finally(() => {
    if (running.get(question)?.answer === answer) running.delete(question);
  });
  running.set(question, { askedAt: Date.now(), answer });
  return answer;
}

/** Something has changed at the service: an answer that is on its way may not know it. */
export const forgetQuestions = (): void => running.clear();
