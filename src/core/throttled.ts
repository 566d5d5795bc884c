/** Runs the task at once, then at most once per window: whatever is asked for inside a window runs at its end. */
export function throttled(task: () => void, window: number): () => void {
  let isWaiting = false;
  let isWanted = false;

  const run = () => {
    isWaiting = true;
    isWanted = false;
    task();
    setTimeout(() => {
      isWaiting = false;
      if (isWanted) run();
    }, window);
  };

  return () => {
    if (isWaiting) isWanted = true;
    else run();
  };
}
