import type { api } from '@/core/api';
import type { InboxNotification } from '@/core/model/socialRecords';
import { Pages } from '@/core/paging/Pages';
import { write } from '@/core/write';

type InboxApi = Pick<(typeof api)['notification'], 'list' | 'read'>;

/** The learner's notifications, for as long as their screen is open. */
export class Inbox {
  readonly pages: Pages<InboxNotification>;
  private service: InboxApi;
  private tell: (error: unknown) => void;

  constructor(service: InboxApi, tell: (error: unknown) => void) {
    this.service = service;
    this.tell = tell;
    this.pages = new Pages(service.list, { tell });
  }

  /** Shows the row as read at once; it alone turns back when the service does not take it. */
  read = async ({ id, read_at }: InboxNotification): Promise<void> => {
    if (read_at !== null) return;
    const undo = this.pages.patch(id, { read_at: Date.now() });
    try {
      await write(this.service.read, 'repeat')(id);
    } catch (error) {
      undo();
      this.tell(error);
    }
  };
}
