import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { I18Text, Popover, Touch, usePopover } from '@/ui';
import { COLOR } from '@/ui/theme';

import type { TopicRow } from '../detail/rowsOf';
import { TopicActions } from './TopicActions';

interface RoadmapTopicPopoverProps {
  row: TopicRow;
  children: ReactNode;
}

/** It hangs on the card, and leaves all texts of the card in sight. */
const OVER_EDGE = -8;

/** Around a topic's card: a press beside the card's own buttons offers what can be done with the topic. */
export function RoadmapTopicPopover({ row: { topic }, row, children }: RoadmapTopicPopoverProps) {
  const menu = usePopover();
  const isLocked = !topic.dropdown_buttons?.length;
  return (
    <>
      <Touch ref={menu.anchor} role="group" onPress={menu.open}>
        {/* For keys and screen readers: as large as the card, and under it. */}
        <Touch
          role="button"
          aria-label={topic.title}
          aria-expanded={menu.isOpen}
          onPress={menu.open}
          style={styles.opener}
        />
        {children}
      </Touch>
      <Popover {...menu} label={topic.title} offset={OVER_EDGE} dim={0.3} style={isLocked && styles.locked}>
        {isLocked ? (
          <I18Text tx="common.topic_not_for_level" align="center" color={COLOR.white} />
        ) : (
          <TopicActions row={row} />
        )}
      </Popover>
    </>
  );
}

const styles = StyleSheet.create({
  opener: { ...StyleSheet.absoluteFill, borderRadius: 16, pointerEvents: 'none' },
  locked: { maxWidth: 264, paddingHorizontal: 20, backgroundColor: COLOR.gray[800] },
});
