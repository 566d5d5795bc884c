import type { Call } from './http/call.ts';
import { invalid } from './http/refusal.ts';
import type { Routes } from './http/routes.ts';

/** How many fit into a group room, and whether the other people do something there by themselves. */
function changeRooms(call: Call) {
  if (typeof call.body.lively === 'boolean') call.world.isLively = call.body.lively;
  const { communityRooms } = call.world;
  const seats = call.maybeWhole('seats') ?? communityRooms.seats;
  if (seats < 1) throw invalid('"seats" must be 1 or more.');
  communityRooms.seats = seats;
}

export const groupTalkControls: Routes = { 'POST /sandbox/grouptalk': changeRooms };
