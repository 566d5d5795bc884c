import { useContext } from 'react';
import { StyleSheet } from 'react-native';

import { I18Text, Touch } from '@/ui';
import type { TextSize } from '@/ui/text/I18Text';

import { TopicMenu } from '../actions/RoadmapTopicPopover';

interface TopicTitleProps {
  title: string;
  size: TextSize;
  color?: string;
}

/** Does for keys and screen readers what a press on the card does. */
export function TopicTitle({ title, ...look }: TopicTitleProps) {
  const { isOpen, open } = useContext(TopicMenu);
  return (
    <Touch role="button" aria-expanded={isOpen} onPress={open} style={styles.title}>
      <I18Text text={title} weight="medium" {...look} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  title: { alignSelf: 'flex-start', borderRadius: 4 },
});
