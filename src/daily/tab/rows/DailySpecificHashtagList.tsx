import { View } from 'react-native';

import { useDailySpecificHashtag } from '../feed';
import { DailyListHashtagTopic } from './DailyListHashtagTopic';
import { LoadingDailyListHashtagTopic } from './LoadingDailyListHashtagTopic';

/** Rows of topics at the foot of the tab, more and more of them as the learner goes on. */
export function DailySpecificHashtagList() {
  const { specificHashtags, specificHashtagsAll } = useDailySpecificHashtag();
  return (
    <View>
      {specificHashtags.map((hashtag) => (
        <DailyListHashtagTopic key={hashtag.id} data={hashtag} />
      ))}
      {specificHashtags.length < specificHashtagsAll.length && <LoadingDailyListHashtagTopic />}
    </View>
  );
}
