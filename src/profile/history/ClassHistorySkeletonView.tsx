import { LoadingRows } from '@/ui';

/** Stands for lessons and bookings until they come. */
export const ClassHistorySkeletonView = ({ picture }: { picture: number }) => (
  <LoadingRows picture={picture} isSquare lines={['80%', '50%', '65%']} />
);
