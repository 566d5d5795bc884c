/*
 * Splits the page into two columns that scroll separately: cover, title and buttons at the start,
 * the topic's parts beside them. Until the topic has come, the title is absent and the skeleton
 * fills the second column, while the buttons already stand.
 */
import { StyleSheet, View } from 'react-native';

import { useClosePage } from '@/shell/router';
import { I18Text, KeyboardScrollView, MainButton } from '@/ui';
import { COLOR } from '@/ui/theme';

import { HeaderPicture } from './HeaderPicture';
import type { LayoutProps } from './LayoutProps';
import { LessonActions } from './LessonActions';
import { TopicDetailSkeletonView } from './TopicDetailSkeletonView';
import { TopicSections } from './TopicSections';
import { TrialChoice } from './TrialChoice';

/** On tablets, and on phones held sideways, the cover and what leads on stand beside the topic's parts. */
export function UITablet({ topic, onPressListen }: LayoutProps) {
  // There is no `TopBar` here, so the back button in the first column is the layout's own way out.
  const close = useClosePage();
  return (
    <View style={styles.columns}>
      <KeyboardScrollView style={styles.cover} contentContainerStyle={styles.coverContent}>
        <HeaderPicture topic={topic} style={styles.picture} />
        {topic && <I18Text text={topic.title} role="heading" aria-level={1} size="custom28" weight="bold" />}
        <View style={styles.actions}>
          <LessonActions topic={topic} />
          <TrialChoice />
          <MainButton tx="common.back" look="white" onPress={close} />
        </View>
      </KeyboardScrollView>
      <KeyboardScrollView style={styles.parts} contentContainerStyle={styles.partsContent}>
        {topic ? <TopicSections topic={topic} onPressListen={onPressListen} /> : <TopicDetailSkeletonView />}
      </KeyboardScrollView>
    </View>
  );
}

/**
 * A scroll view grows and shrinks by default. Both are turned off for the cover to hold it at 40
 * %, and the parts take the rest. On a width of 1000 the cover has 400, which less its padding
 * leaves a picture of 352 by 198.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  cover: { flexGrow: 0, flexShrink: 0, width: '40%' },
  coverContent: { gap: 20, padding: 24 },
  picture: { borderRadius: 20 },
  actions: { gap: 12 },
  parts: { flex: 1, borderTopStartRadius: 24, borderBottomStartRadius: 24, backgroundColor: COLOR.white },
  partsContent: { padding: 24, paddingBottom: 48 },
});
