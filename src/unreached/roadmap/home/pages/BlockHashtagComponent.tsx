/*
 * A white card with a title and a strip of hashtag chips that scrolls sideways. The rows live in
 * the Pages object that is passed in, not here: the component follows its state to decide whether
 * to show at all, and PagedList draws the rows from the same object. Pressing a chip opens the
 * page of that hashtag.
 */
import { StyleSheet, View } from 'react-native';

import type { Hashtag } from '@/core/model/topicRecords';
import type { Pages } from '@/core/paging/Pages';
import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { $router } from '@/shell/router';
import { I18Text, PagedList, ShimmerPlaceholder, Touch } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR } from '@/ui/theme';

import { SectionTitle } from './SectionTitle';

function Chip({ hashtag }: { hashtag: Hashtag }) {
  const { t } = useTranslation();
  // The count is renamed because the page that opens expects it as hashtagCount.
  const { id, code, image, topic_count: hashtagCount } = hashtag;
  return (
    <Touch
      role="button"
      onPress={() => $router.push('ListHashtagScreen', { id, code, hashtagCount, image })}
      style={styles.chip}
    >
      <I18Text text={`#${code}`} weight="medium" />
      <I18Text text={`${hashtagCount} ${t('home.learnByTopic')}`} size="xs" color={COLOR.gray[700]} />
    </Touch>
  );
}

/**
 * Kept outside the component, so the list gets the same function at each render.
 */
const chip = ({ item }: { item: Hashtag }) => <Chip hashtag={item} />;

const Skeleton = () =>
  [0, 1, 2, 3, 4, 5, 6, 7].map((place) => <ShimmerPlaceholder key={place} loading shimmerStyle={styles.coming} />);

/** All that one can talk about, side by side. Without any there is no strip. */
export function BlockHashtagComponent({ hashtags }: { hashtags: Pages<Hashtag> }) {
  const { rows, isLoaded, failed } = useStateOf(hashtags.state);
  // No rows and neither loaded nor failed means still loading, so the card stays and shows its
  // skeleton. Once rows are there, a later failure does not take the card away.
  if (rows.length === 0 && (isLoaded || failed)) return null;
  return (
    <View style={styles.card}>
      <SectionTitle icon="hashtag" tx="common.hashtags" />
      <PagedList
        horizontal
        pages={hashtags}
        renderItem={chip}
        skeleton={<Skeleton />}
        hasRetry
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/**
 * Shared by the chips and their placeholders, so the strip keeps its height when the chips replace
 * them.
 */
const CHIP = { height: 60, marginEnd: 8, borderRadius: 12 };

/**
 * The margin of 0 in coming leaves the marginEnd of 8 from CHIP in force, since the more specific
 * key wins. After the last chip, its own 8 and the row's paddingEnd of 8 make 16.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: SPACE.page,
    marginBottom: 24,
    paddingTop: 16,
    paddingBottom: 8,
    borderRadius: 16,
    backgroundColor: COLOR.white,
  },
  // Else the list would cut off the frame around the chip that has the focus.
  row: { paddingVertical: 4, paddingStart: SPACE.card, paddingEnd: 8 },
  chip: { ...CHIP, justifyContent: 'center', gap: 2, paddingHorizontal: 16, backgroundColor: COLOR.primary[100] },
  coming: { ...CHIP, width: 104, margin: 0 },
});
