/*
 * Takes one API request from its raw body to a JSON reply. The body is read first, then a fault
 * may replace or delay the answer, and only then are the route and the learner looked up and the
 * handler run. Replies leave through `send`, which records them before writing; errors thrown on
 * the way are turned into refusals and take the same exit.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import { ERROR_CODE } from '../../src/core/model/errorCodes.ts';
import type { Envelope } from '../../src/core/model/records.ts';
import { phraseIn } from '../library/phrases.ts';
import type { World } from '../world/world.ts';
import { Call } from './call.ts';
import type { Fields } from './call.ts';
import { languageOf } from './languageOf.ts';
import { readBody } from './readBody.ts';
import { Refusal } from './refusal.ts';
import { Bare, Reply, toText } from './reply.ts';
import type { FindRoute } from './routes.ts';
import type { Fault, Traffic } from './traffic.ts';

interface Api {
  world: World;
  traffic: Traffic;
  find: FindRoute;
  log: (line: string) => void;
}

const UNAUTHORIZED = ['Please log in.', ERROR_CODE.REQUEST_UNAUTHORIZED, 401] as const;

/**
 * A header that Node gives as a list becomes one text joined by commas.
 */
const plainHeaders = (request: IncomingMessage): Record<string, string> =>
  Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value ?? '')]));

function refusalOf(error: unknown, log: Api['log']) {
  if (error instanceof Refusal)
    return { status: error.status, value: { error_code: error.code, message: error.message } };
  // The stack goes to the log only, while the learner gets a general sentence.
  log(`The service failed: ${error instanceof Error ? error.stack : String(error)}`);
  const value = { error_code: ERROR_CODE.SERVER_ERROR, message: 'Something went wrong. Please try again later.' };
  return { status: 500, value };
}

/** Answers one API request in the envelope, or with the fault that a test has asked for, and keeps a record of it. */
export async function answerApi(api: Api, request: IncomingMessage, response: ServerResponse, url: URL): Promise<void> {
  const { world, traffic, log } = api;
  const method = request.method ?? 'GET';
  const path = url.pathname;
  const query = Object.fromEntries(url.searchParams);
  const headers = plainHeaders(request);
  const origin = url.origin;
  /** The learner reads its message. */
  const told = ({ message = '', ...envelope }: Partial<Envelope<unknown>>) => ({
    ...envelope,
    message: phraseIn(languageOf(headers['accept-language']), message),
  });
  // Taken before the body is read, so the record shows the arrival and not the end of a delay.
  const at = Date.now();
  // Both stand outside the `try` because `send` also reads them after an error.
  let body: Fields = {};
  let fault: Fault | undefined;

  const send = (status: number, value: unknown) => {
    traffic.saw({ method, path, query, headers, body, status, at });
    // The handler has already run here, so its changes stay although the reply never arrives. With
    // `drop` it does not run at all.
    if (fault?.lost) return void request.socket.destroy();
    // A text goes out unchanged, so a fault can also send something that is not JSON.
    const text = typeof value === 'string' ? value : toText(value, origin);
    response
      .writeHead(status, {
        'content-type': 'application/json; charset=utf-8',
        'cache-control': 'no-store',
        // Node's own follows no clock that a test has set.
        date: new Date().toUTCString(),
      })
      .end(text);
  };

  try {
    const read = await readBody(request);
    body = read.fields;
    fault = traffic.take(method, url);
    if (fault) {
      if (fault.delayMs > 0) await wait(fault.delayMs);
      if (fault.drop) {
        traffic.saw({ method, path, query, headers, body, status: 0, at });
        request.socket.destroy();
        return;
      }
      // A fault with only a delay falls through to the normal answer. A status alone, say 503, is
      // repeated as the error code; a body alone goes out with 200.
      if (fault.status !== undefined || fault.body !== undefined) {
        const status = fault.status ?? 200;
        send(status, fault.body ?? told({ error_code: status, message: 'The service is not available right now.' }));
        return;
      }
    }

    const match = api.find(method, path);
    if (!match) {
      log(`No such API path: ${method} ${path}`);
      throw new Refusal('This part of the service does not exist.', ERROR_CODE.REQUEST_NOT_FOUND, 404);
    }
    const token = /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? '';
    const learner = world.accounts.learners.get(world.sessions.learnerOf(token) ?? 0);
    // Open routes go on without a learner, so their handlers must read `guest`, as `me` would
    // throw.
    if (!match.open && !learner) throw new Refusal(...UNAUTHORIZED);
    const call = new Call({ world, learner, params: match.params, query, body, headers, origin, form: read.form });
    const result = await match.handler(call);
    // A bare value skips both the envelope and the translated message.
    if (result instanceof Bare) return send(200, result.value);
    send(200, told((result instanceof Reply ? result : new Reply(result === undefined ? {} : result)).envelope));
  } catch (error) {
    const { status, value } = refusalOf(error, log);
    send(status, told(value));
  }
}
