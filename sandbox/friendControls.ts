import { randomUUID } from 'node:crypto';

import { named } from './controls.ts';
import type { Call } from './http/call.ts';
import { invalid } from './http/refusal.ts';
import type { Routes } from './http/routes.ts';
import { catchUp } from './world/friendAnswers.ts';
import { senderOf } from './world/writtenTalk.ts';

/** Somebody writes to a friend. */
function write(call: Call) {
  const { chats } = call.world;
  const from = named(call, 'from');
  const to = named(call, 'to');
  if (from === to) throw invalid('"from" and "to" must be two people.');
  const message = call.text('text');
  const channel = chats.direct(from.record.id, to.record.id);
  return chats.say(channel, { nonce: randomUUID(), sender: senderOf(from), message, message_type: 0 });
}

/** Somebody comes or goes; with `online` null, whoever has the app open is online again. */
function come(call: Call) {
  const { id } = named(call).record;
  const { online } = call.body;
  if (typeof online !== 'boolean' && online !== null) throw invalid('"online" must be true, false or null.');
  call.world.presence.say(id, online ?? undefined);
  if (online) catchUp(call.world, id);
}

/** What friends do by themselves. */
export const friendControls: Routes = {
  'POST /sandbox/message': write,
  'POST /sandbox/presence': come,
};
