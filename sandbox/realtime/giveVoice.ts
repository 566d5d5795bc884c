import { credentialOf } from '../rooms/credentialOf.ts';
import type { Room } from '../rooms/room.ts';
import type { World } from '../world/world.ts';
import type { HummingMember } from './hummingMember.ts';

/** Lets the automatic teacher be heard in its lessons. A person at a teacher's page has a voice of their own. */
export function giveVoice(world: World, origin: string): void {
  const voices = new Map<Room, Promise<HummingMember>>();
  const silence = (room: Room) => {
    void voices.get(room)?.then((voice) => voice.close());
    voices.delete(room);
  };
  world.rooms.watch((change, room) => {
    if (change === 'reset') [...voices.keys()].forEach(silence);
    if (change === 'closed' && room) silence(room);
    if (change !== 'started' || !room || room.page !== undefined) return;
    const credential = credentialOf(world, room, room.plan.teacher.id);
    // Loaded with the first lesson, since most starts of the service see none.
    voices.set(
      room,
      import('./hummingMember.ts').then(({ HummingMember }) => new HummingMember(origin, credential)),
    );
  });
}
