import { LoadingRows } from '@/ui';

import { PICTURE } from './FriendItem';

/** People who are on their way. */
export const FriendSkeletonView = () => <LoadingRows picture={PICTURE} lines={['55%', '35%']} />;
