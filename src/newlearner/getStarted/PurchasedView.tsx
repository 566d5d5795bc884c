import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { topicSchedule, useTopicSchedule } from '@/realtime';
import { FailureView } from '@/ui';
import { SPACE } from '@/ui/layout/space';

import { BlockBookedView } from '../booked/BlockBookedView';
import { CardSkeleton } from './CardSkeleton';
import type { CardProps } from './GetStartedScreen';
import { startingBlocks } from './startingBlocks';

/** The learner's first booked lesson. The block only says that there is one: each new block has it asked for. */
export function PurchasedView({ block }: CardProps) {
  const [lesson] = useTopicSchedule();
  const [isAsked, setAsked] = useState(false);
  useEffect(() => void topicSchedule.sync().then(() => setAsked(true)), [block]);
  if (!lesson)
    return isAsked ? <FailureView error={topicSchedule.problem} onRetry={startingBlocks.refresh} /> : <CardSkeleton />;
  return (
    <View style={styles.box}>
      <BlockBookedView schedule={lesson} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: SPACE.card },
});
