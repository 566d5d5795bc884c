import { isCalling } from './bookingState.ts';
import { blocksChanged } from './world.ts';
import type { World } from './world.ts';

const EVERY_MS = 1000;

/** Tells learners' apps when a booked lesson can be joined, and when it can't any more. Returns what ends this. */
export function watchDoors(world: World): () => void {
  const known = new Map<number, string>();
  const timer = setInterval(() => {
    for (const [id, { bookings }] of world.accounts.learners) {
      const open = bookings.filter(isCalling).map((booking) => booking.id);
      if (open.join() !== (known.get(id) ?? '')) blocksChanged(world, id);
      known.set(id, open.join());
    }
  }, EVERY_MS).unref();
  return () => clearInterval(timer);
}
