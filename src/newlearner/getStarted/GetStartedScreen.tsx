import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { UIBlock } from '@/core/model/topicRecords';
import { useStateOf } from '@/core/State';
import { useTask } from '@/core/useTask';
import { FailureView, Outlook, RefreshControl, Screen } from '@/ui';
import { isTablet } from '@/ui/layout/deviceLayout';

import { CardSkeleton } from './CardSkeleton';
import { startingBlocks } from './startingBlocks';

export interface CardProps {
  block: UIBlock;
}

interface GetStartedScreenProps {
  /** What draws a block, by its type. A block of any other type takes no room. */
  cards: Partial<Record<string, ComponentType<CardProps>>>;
  /** For a learner without any of these blocks. */
  children?: ReactNode;
}

/** The tab "Get started": what waits for a newcomer, in the order of the service. */
export function GetStartedScreen({ cards, children }: GetStartedScreenProps) {
  const { blocks, isLoading, error } = useStateOf(startingBlocks.state);
  // News are fetched unseen; only who has pulled waits for them.
  const pulled = useTask(startingBlocks.refresh);
  // Something may be booked or to be paid for: nobody chooses a first lesson before that is known.
  if (!blocks && !isLoading) return <FailureView error={error} onRetry={startingBlocks.refresh} />;
  const hasCards = blocks?.some(({ type }) => cards[type]) ?? true;
  if (!hasCards && children) return children;
  const refresh = <RefreshControl refreshing={pulled.isBusy} onRefresh={() => void pulled.run()} />;
  return (
    <Screen preset="scroll" contentContainerStyle={styles.content} ScrollViewProps={{ refreshControl: refresh }}>
      <View style={styles.cards}>
        {!blocks && <CardSkeleton />}
        {blocks?.map((block, index) => {
          const Card = cards[block.type];
          return Card && <Card key={`${block.type}${index}`} block={block} />;
        })}
      </View>
      {/* Ready for the lesson, too. */}
      <Outlook tavo="tavowweb" />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  cards: { flexGrow: 1, justifyContent: isTablet ? 'center' : undefined },
});
