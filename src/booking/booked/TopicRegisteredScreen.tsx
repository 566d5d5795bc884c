import { StyleSheet, View } from 'react-native';

import { fill } from '@/core/model/blank';
import { RegisteredTopic } from '@/core/model/topicRecords';
import { useParams } from '@/shell/router';
import { LongList, Screen } from '@/ui';
import { COLOR } from '@/ui/theme';

import { TopicRegisteredItemView } from './TopicRegisteredItemView';

const Line = () => <View style={styles.line} />;

/** The booked lessons that it is opened with. */
export default function TopicRegisteredScreen() {
  const lessons = fill([RegisteredTopic], useParams('TopicRegistered').data);
  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <LongList
        data={lessons}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        renderItem={({ item }) => <TopicRegisteredItemView topic={item} index={0} />}
        ItemSeparatorComponent={Line}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, marginTop: 12, backgroundColor: COLOR.border },
});
