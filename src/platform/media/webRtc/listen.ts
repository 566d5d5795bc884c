import { volumeOf } from '../volumeOf';
import { measure, qualityOf } from './measure';
import type { Peer } from './Peer';

/** How loud everybody is, 0 being the learner, and if asked for how good the learner's own network is. */
export async function listen(
  peers: ReadonlyMap<number, Pick<Peer, 'connection' | 'member'>>,
  withQuality: boolean,
): Promise<{ volumes: Map<number, number>; quality?: number }> {
  const volumes = new Map<number, number>();
  const qualities: number[] = [];
  for (const [uid, { connection, member }] of peers) {
    // Asking a connection for its statistics is slow, so silent members are left out. The first one is always asked: it
    // also tells the learner's own volume.
    if (volumes.size > 0 && !member.audio && !withQuality) {
      volumes.set(uid, 0);
      continue;
    }
    const { ownLevel, theirLevel, roundTrip, received, lost } = await measure(connection);
    volumes.set(0, volumeOf(ownLevel)).set(uid, volumeOf(theirLevel));
    if (connection.connectionState === 'connected')
      qualities.push(qualityOf(roundTrip, lost / Math.max(1, received + lost)));
  }
  if (!withQuality || qualities.length === 0) return { volumes };
  // A bad network of the learner's own spoils every connection; a single bad one is somebody else's.
  return { volumes, quality: Math.min(...qualities) };
}
