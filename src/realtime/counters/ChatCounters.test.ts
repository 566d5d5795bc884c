import { expect, it, vi } from 'vitest';

import { ChatCounters } from './ChatCounters';

const ok = <T>(data: T) => ({ error_code: 0, data });
const unread = (unread_count: number) => ok({ unread_count, unread_popup_count: 0 });

/** Minh's, with three unread notifications. */
async function counters() {
  const service = {
    syncStats: vi.fn(async () => unread(3)),
    resetStats: vi.fn(async (): Promise<{ error_code: number; data: unknown }> => ok(null)),
    channelSummary: vi.fn(async () => ok({ support_channel_id: 's1', unread_count: 0 })),
  };
  const show = vi.fn();
  const chat = new ChatCounters(service as never, show);
  chat.follow(4);
  await vi.waitFor(() => expect(chat.counts.get()).toMatchObject({ summary: {}, notiStats: { unread_count: 3 } }));
  service.syncStats.mockClear();
  return { service, show, chat, count: () => chat.counts.get().notiStats.unread_count };
}

it('counts anew with every push, and shows those that are meant to be seen here', async () => {
  const { chat, show, service } = await counters();
  chat.receive({ data: { title: 'A', body: 'shown' } });
  chat.receive({ data: { body: 'quiet', show_in_app: '0' } });
  chat.receive({ data: { body: 'a call', action: 'ACCEPT_SCHEDULE_ROOM' } });
  expect(service.syncStats).toHaveBeenCalledTimes(3);
  expect(show.mock.calls).toEqual([[{ title: 'A', text: 'shown' }]]);
});

it('keeps the bell dark after a reset, however late an earlier count arrives', async () => {
  const { chat, service, count } = await counters();
  let answer = () => {};
  service.syncStats.mockImplementationOnce(() => new Promise((resolve) => (answer = () => resolve(unread(3)))));
  const sync = chat.syncNotiStats();
  await chat.resetStats();
  answer();
  await sync;
  expect(count()).toBe(0);
});

it('keeps the count when the service refuses the reset', async () => {
  const { chat, service, count } = await counters();
  service.resetStats.mockResolvedValue({ error_code: 5, data: null });
  await expect(chat.resetStats()).rejects.toThrow();
  expect(count()).toBe(3);
});

it('gives the next learner nothing of the last one', async () => {
  const { chat, show } = await counters();
  const late = Promise.all([chat.syncSummary(), chat.syncNotiStats()]);
  chat.clear();
  chat.receive({ data: { body: 'for the last learner' } });
  await late;
  expect(show).not.toHaveBeenCalled();
  expect(chat.counts.get()).toEqual({ notiStats: { unread_count: 0, unread_popup_count: 0 } });
});
