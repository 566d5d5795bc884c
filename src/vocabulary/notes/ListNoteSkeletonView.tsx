import { ShimmerPlaceholder } from '@/ui';
import { column } from '@/ui/layout/column';

const CARD = { height: 100, margin: 0, marginTop: 12, borderRadius: 16 };

/** Stands for the first notes until they come. */
export const ListNoteSkeletonView = () =>
  [0, 1, 2, 3].map((card) => <ShimmerPlaceholder key={card} loading style={column} shimmerStyle={CARD} />);
