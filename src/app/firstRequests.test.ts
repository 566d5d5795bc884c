import { beforeEach, expect, test, vi } from 'vitest';

import type { Envelope } from '@/core/http';
import { store } from '@/core/store/store';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { isReady, sendFirstRequests } from './firstRequests';

vi.mock('@/platform/appState', () => ({ appState: { listen: vi.fn() } }));

const service = new FakeService();
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

beforeEach(() => isReady.set(false));

test('on a new device a guest’s first screen waits for the region: the slides are for those from abroad', async () => {
  const region = later<Envelope<unknown>>();
  service.answer = ({ line }) => (line.endsWith('/info') ? region.promise : { error_code: 0, data: [] });
  sendFirstRequests(Promise.resolve());
  await settle();
  expect(isReady.get()).toBe(false);
  region.give({ error_code: 0, data: { is_global: '1' } });
  await settle();
  expect([isReady.get(), store.getState().USER.isGlobalIP]).toEqual([true, true]);

  isReady.set(false);
  service.answer = ({ line }) =>
    line.endsWith('/info') ? later<Envelope<unknown>>().promise : { error_code: 0, data: [] };
  sendFirstRequests(Promise.resolve());
  await settle();
  expect(isReady.get()).toBe(true);
});
