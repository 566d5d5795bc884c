/*
 * Runs an API handler directly for a learner whom the caller has chosen, so the request needs no
 * token and leaves no traffic record.
 */
import type { Learner } from '../world/learner.ts';
import type { World } from '../world/world.ts';
import { Call } from './call.ts';
import type { Fields } from './call.ts';
import { invalid } from './refusal.ts';
import { Reply } from './reply.ts';
import type { FindRoute } from './routes.ts';

interface Place {
  world: World;
  origin: string;
  find: FindRoute;
}

/** An API request in somebody's name, with the answer that this person would get. */
export async function actAs(
  { world, origin, find }: Place,
  learner: Learner,
  method: string,
  path: string,
  body: Fields = {},
): Promise<unknown> {
  const { pathname, searchParams } = new URL(path, origin);
  const match = find(method, pathname);
  if (!match) throw invalid(`There is no ${method} ${pathname}.`);
  // A name that is repeated in the query keeps its last value.
  const query = Object.fromEntries(searchParams);
  // Without headers the handler sees no language choice; its refusals pass on to the caller.
  const answer = await match.handler(
    new Call({ world, learner, params: match.params, query, body, headers: {}, origin }),
  );
  return answer instanceof Reply ? answer.envelope : answer;
}
