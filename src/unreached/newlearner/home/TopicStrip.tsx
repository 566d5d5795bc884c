/*
 * Lays topics out as a row of equal cards whose size follows the window. `TopicStrip` does the
 * work; the two exported lists add a title and, for a hashtag, the way to its full list.
 */
import type { TopicItem } from '@/core/model/topicRecords';
import { CardRow } from '@/daily';
import { $router } from '@/shell/router';
import { isTablet } from '@/ui/layout/deviceLayout';
import { useScreenSize } from '@/ui/layout/useScreenSize';

import type { TopicGroup } from './groups';
import { TopicGlobalItem } from './TopicGlobalItem';

/**
 * This and `card` stand outside the component, so the row gets the same functions at each redraw.
 */
const keyOf = ({ id }: TopicItem) => String(id);
const card = ({ item }: { item: TopicItem }) => <TopicGlobalItem item={item} />;

/** Below the picture. */
const TEXTS = 170;

interface TopicStripProps {
  title: string;
  topics: readonly TopicItem[];
  onMore?: () => void;
}

function TopicStrip({ title, topics, onMore }: TopicStripProps) {
  // On a phone 400 wide a card is 360 wide and 202.5 + 170 = 372.5 high. On a tablet about three
  // fit side by side.
  const width = useScreenSize().width * (isTablet ? 0.3 : 0.9);
  return (
    <CardRow
      title={{ text: title, size: 24, onPress: onMore, more: 'See all' }}
      size={{ width, height: (width * 9) / 16 + TEXTS }}
      data={topics}
      keyExtractor={keyOf}
      renderItem={card}
    />
  );
}

/** Today's topics. */
export const ListLastestTopicCard = ({ topics }: { topics: readonly TopicItem[] }) => (
  <TopicStrip title="Lastest Topics" topics={topics} />
);

/** Topics of a hashtag that may suit the learner, and the way to all others. */
export function ListTopicCard({ group: { hashtag, topics } }: { group: TopicGroup }) {
  const { hashtag_id: id, name: code, icon: image } = hashtag;
  const openAll = () => $router.push('ListHashtagScreen', { id, code, hashtagCount: 0, image });
  return <TopicStrip title={code} topics={topics} onMore={openAll} />;
}
