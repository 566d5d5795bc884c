import { I18TextMarkdown } from '@/ui';

/** How many topics there are for the text. */
export const SearchCount = ({ count, query }: { count: number; query: string }) => (
  <I18TextMarkdown tx="daily.searchResult" txOptions={{ count, searchValue: query.trim() }} sizes={{ body: 'sm' }} />
);
