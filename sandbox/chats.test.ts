/*
 * Walks through one learner's whole support conversation against a service of its own, then checks
 * the collected messages for order and repeats and fetches every picture and link found in them.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';

import type { ChatSummary, ServerChatMessage } from '../src/core/model/records.ts';
import { startService } from './service.ts';
import type { Service } from './service.ts';
import { TestClient } from './testClient.ts';

let service: Service;
let app: TestClient;

beforeAll(async () => {
  service = await startService({ port: 0, quiet: true });
  app = new TestClient(service.url);
  await app.signIn('0900000004');
});
afterAll(() => service.close());

it('a long conversation with the support team opens page by page, back to its first message', async () => {
  const { data: summary } = await app.get<ChatSummary>('/v1.1/chat/channels/summary');
  const path = `/v1.1/chat/channels/messages?channel_id=${summary.support_channel_id}&limit=20`;
  const all: ServerChatMessage[] = [];
  // With nothing collected yet, the left side is undefined, so the first request goes out without
  // `before`.
  while (all.at(-1)?.sequence !== 1) {
    // Continues just below the oldest message so far: after sequence 41 it asks for 40.
    const before = all.length > 0 ? `&before=${all.at(-1)!.sequence - 1}` : '';
    const { data } = await app.get<ServerChatMessage[]>(path + before);
    // An empty page would otherwise repeat the same request forever.
    expect(data.length).toBeGreaterThan(0);
    all.push(...data);
  }
  expect(all.length).toBeGreaterThan(60);
  const times = all.map(({ sent_at }) => sent_at);
  expect(times).toEqual([...times].sort((a, b) => b - a));
  expect(times[0]).toBeLessThan(Date.now() / 1000);
  expect(new Set(all.map(({ nonce }) => nonce)).size).toBe(all.length);

  // Serialising the payloads finds picture addresses at any depth.
  const pictures = JSON.stringify(all.map(({ payload }) => payload)).match(/http[^"]+\/images\/[^"]+/g) ?? [];
  const links = all.flatMap(({ message }) => message.match(/^http.+/) ?? []);
  expect(links).toHaveLength(1);
  for (const address of [...pictures, ...links]) expect((await fetch(address)).status, address).toBe(200);
});
