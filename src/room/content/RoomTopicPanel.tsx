import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { TopicDetail } from '@/core/model/topicRecords';
import { Dots, I18Text, Pager } from '@/ui';
import { useIsWide } from '@/ui/layout/useIsWide';

import { Choice } from '../Choice';
import { ContentFailure } from './ContentFailure';
import { FRAME } from './OutlineNumbers';
import { OutlinePicture } from './OutlinePicture';
import { RoomOutlineView } from './RoomOutlineView';
import { RoomVocabView } from './RoomVocabView';
import { type TopicTab, useRoomTopicInfo } from './RTopicInfoProvider';
import { TopicSkeleton } from './TopicSkeleton';

const TITLES = { outline: 'Outline', vocab: 'Vocab' } as const satisfies Record<TopicTab, string>;

/** A topic without questions and words is still one to talk about. */
const TopicCover = ({ topic }: { topic: TopicDetail }) => (
  <ScrollView bounces={false} contentContainerStyle={styles.cover}>
    <I18Text text={topic.title} role="heading" size="lg" weight="medium" />
    {topic.image ? <OutlinePicture address={topic.image} /> : null}
    <I18Text text={topic.content} />
  </ScrollView>
);

/** The questions and words of the lesson, side by side. They follow the teacher, and the learner may turn them. */
export const RoomTopicPanel = memo(function RoomTopicPanel() {
  const isWide = useIsWide();
  const { topicDetail, reload, error, selectedTab, setSelectedTab, buttons, selectedGuide } = useRoomTopicInfo();
  if (reload) return <ContentFailure error={error} onRetry={reload} />;
  if (!topicDetail) return <TopicSkeleton />;
  if (buttons.length === 0) return <TopicCover topic={topicDetail} />;

  const pages = {
    outline: <RoomOutlineView key="outline" outlines={topicDetail.outlines} guide={selectedGuide} />,
    vocab: <RoomVocabView key="vocab" vocabs={topicDetail.vocabs} />,
  };
  const index = Math.max(0, buttons.indexOf(selectedTab));
  return (
    <View style={styles.panel}>
      {isWide && (
        <View role="tablist" style={styles.tabs}>
          {buttons.map((tab) => (
            <Choice
              key={tab}
              role="tab"
              text={TITLES[tab]}
              size="xs"
              isChosen={tab === selectedTab}
              onPress={() => setSelectedTab(tab)}
              style={styles.tab}
            />
          ))}
        </View>
      )}
      <Pager
        // Another topic begins with its first question.
        key={topicDetail.id}
        index={index}
        onTurn={(place) => setSelectedTab(buttons[place] ?? 'outline')}
        style={styles.pages}
      >
        {buttons.map((tab) => pages[tab])}
      </Pager>
      {!isWide && buttons.length > 1 && <Dots count={buttons.length} index={index} />}
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { gap: 12 },
  panel: { flex: 1, gap: 12 },
  tabs: { flexDirection: 'row', gap: 8 },
  tab: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 18 },
  pages: { flex: 1, margin: -FRAME },
});
