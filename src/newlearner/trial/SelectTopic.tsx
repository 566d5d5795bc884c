import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import type { TopicItem } from '@/core/model/topicRecords';
import { useIsTrialVietNamUser } from '@/core/store/segments';
import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { FailureView, LongList, MessageView, RefreshControl, TapShield } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';
import { SPACE } from '@/ui/layout/space';

import { LoadingTopics } from './LoadingTopics';
import { SetUpStep } from './SetUpStep';
import { TopicCard } from './TopicCard';
import { useTrialTopics } from './useTrialTopics';

/** The first step: what the lesson is about. */
export function SelectTopic() {
  const { step } = useSetUpTrialLesson();
  const isGlobal = !useIsTrialVietNamUser();
  const { topics, state, error, reload } = useTrialTopics();
  const card = useCallback(({ item }: { item: TopicItem }) => <TopicCard topic={item} />, []);
  const nothing = {
    loading: <LoadingTopics />,
    failed: <FailureView error={error} onRetry={reload} />,
    loaded: isGlobal ? <MessageView icon="zeriRevAtCorner" tx="global.noDataTopic" /> : undefined,
  };
  return (
    <>
      <SetUpStep of={SetUpLessonStep.StepOne} tx="global.chooseTopic" event="View_Topic_Test">
        <LongList
          data={topics}
          renderItem={card}
          keyExtractor={(_, place) => String(place)}
          numColumns={isTablet ? 2 : 1}
          ListEmptyComponent={nothing[state]}
          refreshControl={
            isGlobal ? (
              <RefreshControl refreshing={state === 'loading' && topics.length > 0} onRefresh={reload} />
            ) : undefined
          }
          contentContainerStyle={styles.list}
        />
      </SetUpStep>
      {/* The second half of a double tap isn't meant for the teacher who takes the topic's place. */}
      <TapShield of={step} isUnderFinger />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: SPACE.gridEdge, paddingBottom: 24 },
});
