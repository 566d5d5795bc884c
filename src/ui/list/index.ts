export { LoadingRows } from './LoadingRows';
export { LongList } from './LongList';
export { PagedList } from './PagedList';
export { PictureRow } from './PictureRow';
export { TalkList } from './TalkList';
export { WholeList } from './WholeList';
export type { TalkListRef } from './types';
export type { LongListProps, LongListRef } from './types';
export { usePages } from './usePages';
