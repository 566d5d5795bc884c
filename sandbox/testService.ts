import { afterAll, beforeAll, beforeEach } from 'vitest';

import { startService } from './service.ts';
import type { Service } from './service.ts';
import { TestClient } from './testClient.ts';

/** One for all tests of the file that imports it; each test finds it as after its start. */
export let service: Service;
/** Nobody is signed in yet. */
export let app: TestClient;

beforeAll(async () => {
  service = await startService({ port: 0, quiet: true });
});
afterAll(() => service.close());
beforeEach(async () => {
  app = new TestClient(service.url);
  await app.post('/sandbox/reset');
});
