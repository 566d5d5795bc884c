import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppConfiguration } from '@/core/store/accessors';
import { isWebAddress } from '@/platform/links';
import { useRoom } from '@/realtime';
import { I18Text } from '@/ui';
import { COLOR } from '@/ui/theme';

import { RoomTopicPanel } from './RoomTopicPanel';
import { SlideWebView } from './SlideWebView';

interface LessonContentProps {
  /** Slides that still play have to stop. */
  isOver: boolean;
  onMediaPlaying: (isPlaying: boolean) => void;
}

/** What the lesson is about: its slides, or its topic; neither before a placement test has a topic of its own. */
export const LessonContent = memo(function LessonContent({ isOver, onMediaPlaying }: LessonContentProps) {
  const { room, slideURL } = useRoom();
  const { TOPIC_TEMP_TEST_ID } = useAppConfiguration();
  if (isOver || String(room?.topic_id) === TOPIC_TEMP_TEST_ID) {
    return (
      <View style={styles.card}>
        <View style={styles.notice}>
          <I18Text tx="room.waitingSelectedTopic" size="lg" weight="medium" align="center" />
        </View>
      </View>
    );
  }
  if (slideURL && isWebAddress(slideURL)) {
    return <SlideWebView slideURL={slideURL} onMediaPlaying={onMediaPlaying} />;
  }
  return <View style={styles.card}>{room?.topic_id ? <RoomTopicPanel /> : null}</View>;
});

const styles = StyleSheet.create({
  card: { flex: 1, padding: 12, borderRadius: 20, overflow: 'hidden', backgroundColor: COLOR.white },
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    borderRadius: 12,
    backgroundColor: COLOR.primary[100],
  },
});
