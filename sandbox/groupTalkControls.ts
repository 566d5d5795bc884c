import type { Call } from './http/call.ts';
import { invalid } from './http/refusal.ts';
import type { Routes } from './http/routes.ts';

/** How many fit into a group room from now on. */
function changeRooms(call: Call) {
  const { communityRooms } = call.world;
  const seats = call.maybeWhole('seats') ?? communityRooms.seats;
  if (seats < 1) throw invalid('"seats" must be 1 or more.');
  communityRooms.seats = seats;
}

export const groupTalkControls: Routes = { 'POST /sandbox/grouptalk': changeRooms };
