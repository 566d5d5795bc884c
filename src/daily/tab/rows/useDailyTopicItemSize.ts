import { useIsWide } from '@/ui/layout/useIsWide';
import { useScreenSize } from '@/ui/layout/useScreenSize';

const LINE = 21;
const SPACE = 22;
/** Room for a button. */
const LEAST = 150;

/** A topic's card: so wide that another one looks in from the edge, and as high as its picture and two lines of text. */
export function useDailyTopicItemSize() {
  const { width: screenWidth } = useScreenSize();
  const width = useIsWide() ? Math.max(LEAST, (screenWidth - 80) / 4.5) : (screenWidth - 60) / 2;
  return { width, height: (width * 9) / 16 + 2 * LINE + SPACE };
}
