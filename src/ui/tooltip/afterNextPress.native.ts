import { lastPress } from '../guard/lastPress';

/** A tap is over by then, and has had its own effect. */
const TAP_MS = 250;

export function afterNextPress(listener: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = lastPress.subscribe(() => {
    timer ??= setTimeout(listener, TAP_MS);
  });
  return () => {
    stop();
    clearTimeout(timer);
  };
}
