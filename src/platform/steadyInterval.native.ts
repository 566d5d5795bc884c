/** A phone's app has no other pace in the background. */
export const steadyInterval = {
  set: (run: () => void, ms: number) => setInterval(run, ms),
  clear: (id: ReturnType<typeof setInterval>) => clearInterval(id),
};
