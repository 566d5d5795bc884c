import { StyleSheet, View } from 'react-native';

import { useKnownHashtags } from '@/core/queries/dailyQueries';
import { I18Text, Icon, KeyboardScrollView } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR, INK } from '@/ui/theme';

import { HASHTAG_WIDTH, HashtagTile } from '../tab/hashtags/HashtagTile';

/** Of the hashtags, on a wide page. */
const MOST = 720;

/** As long as nothing is typed: what to do, and the hashtags of the Topics tab for whoever has no word in mind. */
export function SearchNote() {
  const hashtags = useKnownHashtags();
  const room = Math.min(MOST, useScreenSize().width - 2 * SPACE.page);
  const columns = Math.max(2, Math.floor((room + SPACE.cards) / (HASHTAG_WIDTH + SPACE.cards)));
  // Without a fraction: rounded up, the last of a row would begin the next one.
  const width = Math.floor((room + SPACE.cards) / columns - SPACE.cards);
  return (
    <KeyboardScrollView contentContainerStyle={styles.page}>
      <Icon icon="search" size={48} color={COLOR.gray[400]} />
      <I18Text tx="daily.searchTopicNote" color={INK.gray} align="center" />
      <View style={[styles.hashtags, { width: room }]}>
        {hashtags?.map((hashtag) => (
          <HashtagTile key={hashtag.id} hashtag={hashtag} width={width} />
        ))}
      </View>
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SPACE.blocks, paddingHorizontal: SPACE.page, paddingTop: 48, paddingBottom: 24 },
  hashtags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACE.cards,
    paddingTop: 16,
  },
});
