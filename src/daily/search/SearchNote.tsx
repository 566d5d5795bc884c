import { StyleSheet, View } from 'react-native';

import { useKnownHashtags } from '@/core/queries/dailyQueries';
import { I18Text, Icon, KeyboardScrollView } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { COLOR, INK } from '@/ui/theme';

import { HashtagTile } from '../tab/hashtags/HashtagTile';

/** As long as nothing is typed: what to do, and the hashtags of the Topics tab for whoever has no word in mind. */
export const SearchNote = () => (
  <KeyboardScrollView contentContainerStyle={styles.page}>
    <Icon icon="search" size={48} color={COLOR.gray[400]} />
    <I18Text tx="daily.searchTopicNote" color={INK.gray} align="center" />
    <View style={styles.hashtags}>
      {useKnownHashtags()?.map((hashtag) => (
        <HashtagTile key={hashtag.id} hashtag={hashtag} />
      ))}
    </View>
  </KeyboardScrollView>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SPACE.blocks, paddingHorizontal: SPACE.page, paddingTop: 48, paddingBottom: 24 },
  hashtags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: SPACE.cards,
    maxWidth: 720,
    paddingTop: 16,
  },
});
