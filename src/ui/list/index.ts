export { LongList } from './LongList';
export { PagedList } from './PagedList';
export { TalkList } from './TalkList';
export { WholeList } from './WholeList';
export type { TalkListRef } from './types';
export type { LongListProps, LongListRef } from './types';
export { usePages } from './usePages';
