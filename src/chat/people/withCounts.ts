import type { Ask } from '@/core/paging/readPages';
import { fetchStatsMe } from '@/core/store/relationActions';
import { store } from '@/core/store/store';

/** Asks for the learner's own counts with each first page: a badge never contradicts the list below it. */
export const withCounts =
  <Row>(ask: Ask<Row>): Ask<Row> =>
  (next) => {
    if (!next) void store.dispatch(fetchStatsMe());
    return ask(next);
  };
