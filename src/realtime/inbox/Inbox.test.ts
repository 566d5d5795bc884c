import { expect, it, vi } from 'vitest';

import type { Envelope } from '@/core/http';
import type { InboxNotification } from '@/core/model/socialRecords';
import { later } from '@/core/testing/later';

import { Inbox } from './Inbox';

const row = (id: number): InboxNotification => ({
  id,
  read_at: null,
  url: '',
  image: '',
  received_at: 0,
  content: { text: `row ${id}` },
});

function inbox(...rows: InboxNotification[]) {
  const service = {
    list: async () => ({ error_code: 0, data: rows }),
    read: vi.fn(async (): Promise<Envelope<unknown>> => ({ error_code: 0, data: null })),
  };
  const tell = vi.fn();
  const box = new Inbox(service as never, tell);
  const shown = () => box.pages.state.get().rows.map(({ id, read_at }) => (read_at === null ? id : `${id} read`));
  return { service, tell, box, shown };
}

it('turns back only the row whose read mark was refused', async () => {
  const { box, service, tell, shown } = inbox(row(1), row(2));
  await box.pages.refresh();
  const refusal = later<Envelope<unknown>>();
  service.read.mockReturnValueOnce(refusal.promise);
  const first = box.read(box.pages.state.get().rows[0]!);
  expect(shown()).toEqual(['1 read', 2]);
  await box.read(box.pages.state.get().rows[1]!);
  await box.read(box.pages.state.get().rows[1]!);
  refusal.give({ error_code: 4, message: 'Not yours', data: null });
  await first;
  expect(shown()).toEqual([1, '2 read']);
  expect(service.read).toHaveBeenCalledTimes(2);
  expect(tell.mock.lastCall?.[0]).toMatchObject({ message: 'Not yours' });
});
