import type { Call } from './http/call.ts';
import { invalid } from './http/refusal.ts';
import type { Routes } from './http/routes.ts';

/** Whether the other people do something in the learners' group rooms by themselves. */
function changeCompany({ world, body }: Call) {
  if (typeof body.lively !== 'boolean') throw invalid('"lively" must be true or false.');
  world.isLively = body.lively;
}

export const groupTalkControls: Routes = { 'POST /sandbox/grouptalk': changeCompany };
