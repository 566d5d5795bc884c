/*
 * Stacks picture, title and parts in one scroller, with the bar lying over it and the buttons
 * fixed below. Scrolling drives a single flag, which tells the bar when to show the title in place
 * of the heading. The foot is left out when neither a lesson nor the trial's choice is on offer,
 * as its border and padding would show even when empty.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useParams } from '@/shell/router';
import { I18Text, KeyboardScrollView } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useScreenSize } from '@/ui/layout/useScreenSize';
import { COLOR } from '@/ui/theme';

import { HeaderPicture } from './HeaderPicture';
import type { LayoutProps } from './LayoutProps';
import { LessonActions } from './LessonActions';
import { offersLesson } from './offersLesson';
import { TOP_BAR, TopBar } from './TopBar';
import { TopicDetailSkeletonView } from './TopicDetailSkeletonView';
import { TopicSections } from './TopicSections';
import { TrialChoice } from './TrialChoice';

/** On phones all stands in one column, and what leads on stays in reach below it. */
export function UIMobile({ topic, onPressListen }: LayoutProps) {
  const params = useParams('TopicDetailScreen');
  const { top } = useSafeAreaInsets();
  // Must match the 16:9 of `HeaderPicture`, as the point where the title changes places is
  // reckoned from it.
  const picture = (useScreenSize().width * 9) / 16;
  const [isTitleAway, setTitleAway] = useState(false);
  // The heading starts level with the picture's lower edge, and the flag turns when it reaches the
  // middle of the bar. With a width of 400 and an inset of 40 the picture is 225 high, so that is
  // beyond 225 - 40 - 34 = 151. Setting the same value on later scroll events changes nothing.
  return (
    <>
      <TopBar title={topic?.title} isCovering={isTitleAway} />
      <KeyboardScrollView
        // What takes the focus doesn't stay under the bar.
        style={[styles.scroller, { scrollPaddingTop: top + TOP_BAR } as ViewStyle]}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setTitleAway(nativeEvent.contentOffset.y > picture - top - TOP_BAR / 2)}
      >
        <HeaderPicture topic={topic} />
        <View style={styles.content}>
          {topic ? (
            <>
              <I18Text text={topic.title} role="heading" aria-level={1} size="xl" weight="bold" />
              <TopicSections topic={topic} onPressListen={onPressListen} />
            </>
          ) : (
            <TopicDetailSkeletonView />
          )}
        </View>
      </KeyboardScrollView>
      {(params.isTrialLesson || offersLesson(params)) && (
        <View style={styles.foot}>
          <LessonActions topic={topic} />
          <TrialChoice />
        </View>
      )}
    </>
  );
}

/**
 * The margin of -24 and the padding of 24 cancel out, which puts the heading right at the
 * picture's lower edge. Changing one of them shifts the point at which the bar should take over.
 */
const styles = StyleSheet.create({
  scroller: { flex: 1 },
  /** Its round corners lie over the picture. */
  content: {
    gap: SPACE.blocks,
    marginTop: -24,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    padding: 24,
    paddingBottom: 32,
    backgroundColor: COLOR.white,
  },
  foot: {
    gap: 12,
    borderTopWidth: 1,
    borderTopColor: COLOR.gray[150],
    paddingHorizontal: 24,
    paddingVertical: 12,
  },
});
