import { controls } from './controls.ts';
import { friendControls } from './friendControls.ts';
import { groupTalkControls } from './groupTalkControls.ts';
import { actAs } from './http/actAs.ts';
import { buildRouter } from './http/routes.ts';
import type { FindRoute } from './http/routes.ts';
import { Traffic } from './http/traffic.ts';
import { pushControls } from './realtime/pushControls.ts';
import { startRealtime } from './realtime/startRealtime.ts';
import { startTeaching } from './teacher/startTeaching.ts';
import { trialControls } from './trialControls.ts';
import { keepCompany } from './world/keepCompany.ts';
import { startPurchases } from './world/startingPurchases.ts';
import { watchDoors } from './world/watchDoors.ts';
import { createWorld } from './world/world.ts';

/**
 * A world with everybody who acts in it. A reset begins another one instead of tidying up: a timer or a slow request
 * that is left over from this one finds only this one.
 */
export function beginLife(address: string, reset: () => Promise<void>, findRoute: FindRoute) {
  const world = createWorld();
  startPurchases(world);
  const traffic = new Traffic();
  const { desk, controls: teaching } = startTeaching(world);
  const realtime = startRealtime(world, address);
  const closeDoors = watchDoors(world);
  const endCompany = keepCompany(world, (person, path, body) => {
    const place = { world, origin: address, find: findRoute };
    // Refused where something has changed meanwhile.
    actAs(place, person, 'POST', `/v1.2/community-rooms/${path}`, body).catch(() => undefined);
  });
  return {
    world,
    traffic,
    desk,
    connect: realtime.connect,
    findControl: buildRouter(
      [controls(traffic, reset, findRoute), pushControls, teaching, trialControls, friendControls, groupTalkControls],
      [],
    ),
    async end(): Promise<void> {
      closeDoors();
      endCompany();
      world.rooms.clear();
      desk.close();
      await realtime.close();
    },
  };
}
