/*
 * Answers the requests that steer the sandbox, through the same route finder and `Call` as the API
 * but without sign-in, faults or a traffic record.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

import type { World } from '../world/world.ts';
import { Call } from './call.ts';
import { readBody } from './readBody.ts';
import { Refusal } from './refusal.ts';
import { toText } from './reply.ts';
import type { FindRoute } from './routes.ts';

/** Controls speak plain JSON without the envelope; a refusal is {"error": "…"}. */
export async function answerControl(
  world: World,
  find: FindRoute,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const send = (status: number, value: unknown) =>
    response.writeHead(status, { 'content-type': 'application/json; charset=utf-8' }).end(toText(value, url.origin));
  try {
    const match = find(request.method ?? 'GET', url.pathname);
    if (!match) throw new Refusal(`There is no control ${request.method} ${url.pathname}.`, 404, 404);
    const { fields, form } = await readBody(request);
    const query = Object.fromEntries(url.searchParams);
    // No learner is set, so a control must name its person in the request; reading `me` would
    // throw and end as a 500.
    const call = new Call({
      world,
      learner: undefined,
      params: match.params,
      query,
      body: fields,
      headers: {},
      origin: url.origin,
      form,
    });
    // Controls that return nothing, such as the one for presence, answer with an empty object, so
    // the reply is still JSON.
    send(200, (await match.handler(call)) ?? {});
  } catch (error) {
    send(error instanceof Refusal ? error.status : 500, {
      error: error instanceof Error ? error.message : String(error),
    });
  }
}
