import type { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import { Latest } from '@/core/Latest';
import type { InboxNotification } from '@/core/model/socialRecords';
import { State } from '@/core/State';

interface InboxState {
  rows: readonly InboxNotification[];
  /** A first page has arrived: an empty list then means an empty inbox. */
  isLoaded: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  /** The last refresh failed. */
  hasFailed: boolean;
}

type InboxApi = Pick<(typeof api)['notification'], 'list' | 'read'>;

/** One that came broken must not keep the others from being drawn. */
const readable = (rows: InboxNotification[] | null | undefined) => (rows ?? []).filter((row) => row?.content);

/** The learner's notifications, page by page, for as long as their screen is open. */
export class Inbox {
  readonly state = new State<InboxState>({
    rows: [],
    isLoaded: false,
    isRefreshing: false,
    isLoadingMore: false,
    hasFailed: false,
  });
  private service: InboxApi;
  private tell: (error: unknown) => void;
  private cursor = '';
  private latestPage = new Latest();

  constructor(service: InboxApi, tell: (error: unknown) => void) {
    this.service = service;
    this.tell = tell;
  }

  refresh = async (): Promise<void> => {
    if (this.state.get().isRefreshing) return;
    this.latestPage.withdraw();
    this.cursor = '';
    this.change({ isRefreshing: true, isLoadingMore: false, hasFailed: false });
    try {
      const { data, meta } = expectSuccess(await this.service.list());
      this.cursor = meta?.next ?? '';
      this.change({ rows: readable(data), isLoaded: true });
    } catch (error) {
      this.change({ hasFailed: true });
      if (this.state.get().rows.length > 0) this.tell(error);
    }
    this.change({ isRefreshing: false });
  };

  /** A failed page is asked for again the next time the end comes near. */
  loadMore = async (): Promise<void> => {
    const { isRefreshing, isLoadingMore } = this.state.get();
    if (!this.cursor || isRefreshing || isLoadingMore) return;
    const isCurrent = this.latestPage.ask();
    this.change({ isLoadingMore: true });
    const reply = await this.service
      .list(this.cursor)
      .then(expectSuccess)
      .catch(() => undefined);
    if (!isCurrent()) return;
    if (reply) {
      this.cursor = reply.meta?.next ?? '';
      this.change({ rows: [...this.state.get().rows, ...readable(reply.data)] });
    }
    this.change({ isLoadingMore: false });
  };

  /** Shows the row as read at once; it alone turns back when the service does not take it. */
  read = async ({ id, read_at }: InboxNotification): Promise<void> => {
    if (read_at !== null) return;
    this.mark(id, Date.now());
    try {
      expectSuccess(await this.service.read(id));
    } catch (error) {
      this.mark(id, null);
      this.tell(error);
    }
  };

  private mark(id: number, read_at: number | null): void {
    this.change({ rows: this.state.get().rows.map((row) => (row.id === id ? { ...row, read_at } : row)) });
  }

  private change(fields: Partial<InboxState>): void {
    this.state.set({ ...this.state.get(), ...fields });
  }
}
