/**
 * Intervals of a worker keep their pace in a tab in the background, where a page's own come once a minute. The worker
 * gets no moments, only lengths of time: after a device has slept, its clock and the page's no longer agree.
 */
const WORK = `
const timers = new Map();
onmessage = ({ data: { id, ms } }) => {
  clearInterval(timers.get(id));
  timers.delete(id);
  if (ms) timers.set(id, setInterval(() => postMessage(id), ms));
};`;

const runs = new Map<number, () => void>();
let lastId = 0;
let worker: Worker | undefined;

function startWorker(): Worker {
  const started = new Worker(URL.createObjectURL(new Blob([WORK], { type: 'text/javascript' })));
  started.onmessage = ({ data }: MessageEvent<number>) => runs.get(data)?.();
  return started;
}

export const steadyInterval = {
  set(run: () => void, ms: number): number {
    worker ??= startWorker();
    const id = ++lastId;
    runs.set(id, run);
    worker.postMessage({ id, ms });
    return id;
  },
  clear(id: number): void {
    runs.delete(id);
    worker?.postMessage({ id });
  },
};
