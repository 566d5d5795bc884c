/*
 * Runs the query of the home's blocks against a fake service and checks which answer is left after
 * a refresh.
 */
import { QueryObserver } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';

import { type Envelope, forgetQuestions } from '@/core/http';
import { queryClient } from '@/core/queries/queryClient';
import { FakeService } from '@/core/testing/FakeService';
import { later } from '@/core/testing/later';

import { homeBlocks, refreshHome } from './homeQueries';

// Vitest lifts this above the imports, so the real module is not loaded.
vi.mock('@/platform/appState', () => ({ appState: { listen: vi.fn() } }));

const service = new FakeService();
const of = (type: string) => ({ error_code: 0, data: [{ type }] });

test('an answer from before the news changes nothing, and a failure leaves what is there', async () => {
  const home = new QueryObserver(queryClient, homeBlocks);
  const types = () => home.getCurrentResult().data?.map(({ type }) => type);
  const old = later<Envelope<unknown>>();
  service.answer = vi.fn(() => old.promise);
  const stop = home.subscribe(() => undefined);
  await vi.waitFor(() => expect(service.answer).toHaveBeenCalled());

  // The first question is still open here. Its answer, `pending_purchase`, is given only after the
  // refresh and must not replace `registered_topics`.
  forgetQuestions();
  service.answer = () => of('registered_topics');
  await refreshHome();
  old.give(of('pending_purchase'));
  await old.promise;
  await vi.waitFor(() => expect(types()).toEqual(['registered_topics']));

  forgetQuestions();
  // The empty list comes with an error code, so it must not count as an answer.
  service.answer = () => ({ error_code: 500, data: [] });
  await refreshHome();
  expect(types()).toEqual(['registered_topics']);
  stop();
});
