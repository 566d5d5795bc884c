import { expect, it, vi } from 'vitest';

import type { Envelope } from '@/core/http';
import type { InboxNotification } from '@/core/model/socialRecords';
import { later } from '@/core/testing/later';

import { Inbox } from './Inbox';

type Page = Envelope<InboxNotification[]>;

const row = (id: number): InboxNotification => ({
  id,
  read_at: null,
  url: '',
  image: '',
  received_at: 0,
  content: { text: `row ${id}` },
});
const page = (next: string, ...ids: number[]): Page => ({ error_code: 0, data: ids.map(row), meta: { next } });

function inbox() {
  const service = {
    list: vi.fn(async (_next?: string) => page('')),
    read: vi.fn(async (): Promise<Envelope<unknown>> => ({ error_code: 0, data: null })),
  };
  const tell = vi.fn();
  const box = new Inbox(service, tell);
  const rows = () => box.state.get().rows.map(({ id, read_at }) => (read_at === null ? id : `${id} read`));
  return { service, tell, box, rows };
}

it('pages on to the end over a failed page and a broken row, and then asks nothing more', async () => {
  const { box, service, rows } = inbox();
  service.list.mockResolvedValueOnce(page('before=2', 1, 2));
  await box.refresh();
  service.list.mockRejectedValueOnce(new Error('offline'));
  await box.loadMore();
  service.list.mockResolvedValueOnce({ ...page(''), data: [null as never, row(3)] });
  await box.loadMore();
  await box.loadMore();
  expect(rows()).toEqual([1, 2, 3]);
  expect(service.list.mock.calls).toEqual([[], ['before=2'], ['before=2']]);
});

it('drops a late page of the list as it was before a refresh', async () => {
  const { box, service, rows } = inbox();
  service.list.mockResolvedValueOnce(page('before=2', 1, 2));
  await box.refresh();
  const late = later<Page>();
  service.list.mockReturnValueOnce(late.promise);
  const more = box.loadMore();
  service.list.mockResolvedValueOnce(page('before=9', 9));
  await box.refresh();
  late.give(page('', 3));
  await more;
  expect(rows()).toEqual([9]);
  service.list.mockResolvedValueOnce(page('', 8));
  await box.loadMore();
  expect(rows()).toEqual([9, 8]);
});

it('keeps the list when a refresh fails or is refused', async () => {
  const { box, service, rows } = inbox();
  service.list.mockResolvedValueOnce(page('', 1));
  await box.refresh();
  service.list.mockResolvedValueOnce({ error_code: 9, data: [] });
  await box.refresh();
  expect(rows()).toEqual([1]);
  expect(box.state.get()).toMatchObject({ hasFailed: true, isRefreshing: false });
});

it('turns back only the row whose read mark was refused', async () => {
  const { box, service, tell, rows } = inbox();
  service.list.mockResolvedValueOnce(page('', 1, 2));
  await box.refresh();
  const refusal = later<Envelope<unknown>>();
  service.read.mockReturnValueOnce(refusal.promise);
  const first = box.read(box.state.get().rows[0]!);
  expect(rows()).toEqual(['1 read', 2]);
  await box.read(box.state.get().rows[1]!);
  await box.read(box.state.get().rows[1]!);
  refusal.give({ error_code: 4, message: 'Not yours', data: null });
  await first;
  expect(rows()).toEqual([1, '2 read']);
  expect(service.read).toHaveBeenCalledTimes(2);
  expect(tell.mock.lastCall?.[0]).toMatchObject({ message: 'Not yours' });
});
