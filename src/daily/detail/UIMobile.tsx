import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useClosePage } from '@/shell/router';
import { CloseButton, I18Text, KeyboardScrollView } from '@/ui';
import { COLOR } from '@/ui/theme';

import { HeaderPicture } from './HeaderPicture';
import type { LayoutProps } from './LayoutProps';
import { LessonActions } from './LessonActions';
import { TopicDetailSkeletonView } from './TopicDetailSkeletonView';
import { TopicSections } from './TopicSections';
import { TrialChoice } from './TrialChoice';

/** On phones all stands in one column, and what leads on stays in reach below it. */
export function UIMobile({ topic, onPressListen }: LayoutProps) {
  const { top } = useSafeAreaInsets();
  const close = useClosePage();
  return (
    <>
      <CloseButton hasDisc onPress={close} style={[styles.close, { top: top + 12 }]} />
      <KeyboardScrollView style={styles.scroller}>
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
      <View style={styles.foot}>
        <LessonActions topic={topic} />
        <TrialChoice />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', start: 16, zIndex: 1 },
  scroller: { flex: 1 },
  /** Its round corners lie over the picture. */
  content: {
    gap: 16,
    marginTop: -24,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    padding: 24,
    paddingBottom: 32,
    backgroundColor: COLOR.white,
  },
  foot: { gap: 12, paddingHorizontal: 24, paddingVertical: 12 },
});
