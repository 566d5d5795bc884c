import { LoadingRows } from '@/ui';

const LINES = ['80%', '50%', '65%', '30%', '55%'] as const;

/** Stands for lessons and bookings until they come. A lesson has more lines than a booking. */
export const ClassHistorySkeletonView = ({ picture, lines = 3 }: { picture: number; lines?: number }) => (
  <LoadingRows picture={picture} isSquare lines={LINES.slice(0, lines)} />
);
