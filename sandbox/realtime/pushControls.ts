import type { PushData, PushMessage } from '../../src/platform/push/types.ts';
import { named } from '../controls.ts';
import type { Call } from '../http/call.ts';
import { invalid } from '../http/refusal.ts';
import type { Routes } from '../http/routes.ts';

function publish(call: Call) {
  const topic = call.text('topic');
  if (/[+#]/.test(topic)) throw invalid('An event has one topic, without "+" and "#".');
  call.world.events.emit(topic, call.body.payload);
}

/** The data fields of a push are texts, so records among them are written as JSON. */
const textsOf = (data: unknown): PushData =>
  Object.fromEntries(
    Object.entries(data ?? {}).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );

function push(call: Call) {
  const { data, notification } = call.body;
  const message: PushMessage = {
    data: data ? textsOf(data) : undefined,
    notification: notification as PushMessage['notification'],
  };
  call.world.pushes.send(named(call).record.id, { type: 'message', message });
}

export const pushControls: Routes = {
  'POST /sandbox/publish': publish,
  'POST /sandbox/push': push,
  'POST /sandbox/link': (call) =>
    call.world.pushes.send(named(call).record.id, { type: 'link', url: call.text('url') }),
};
