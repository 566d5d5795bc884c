/*
 * Puts a loaded topic's parts in a fixed order and fades over to none by itself: each part is
 * handed the topic, or its slides, and decides what to draw. The topic is required here, so both
 * layouts show the skeleton until it has come.
 */
import { StyleSheet } from 'react-native';

import { useParams } from '@/shell/router';
import { Motion } from '@/ui';

import type { LayoutProps } from './LayoutProps';
import { KeySentenceView } from './sections/KeySentenceView';
import { LearningObjectiveView } from './sections/LearningObjectiveView';
import { OutlineView } from './sections/OutlineView';
import { SlideOverviewView } from './sections/SlideOverviewView';
import { TopicContentView } from './sections/TopicContentView';
import { TotalLearnedUserView } from './sections/TotalLearnedUserView';
import { VocabView } from './words/VocabView';

/** The parts of a topic, those that it has. */
export function TopicSections({ topic, onPressListen }: Required<LayoutProps>) {
  // This also takes away the way to others' lessons from among the parts, since only that first
  // one is given `onPressListen`.
  const { hideTotalLearnedUserView } = useParams('TopicDetailScreen');
  return (
    <Motion isShown style={styles.parts}>
      {!hideTotalLearnedUserView && <TotalLearnedUserView topic={topic} onPress={onPressListen} />}
      <TopicContentView topic={topic} />
      <LearningObjectiveView topic={topic} />
      <SlideOverviewView items={topic.user_slide.contents} />
      <KeySentenceView topic={topic} />
      <VocabView topic={topic} />
      <OutlineView topic={topic} />
    </Motion>
  );
}

/**
 * The space comes from `gap`, so a part that renders nothing leaves no hole.
 */
const styles = StyleSheet.create({
  parts: { gap: 28 },
});
