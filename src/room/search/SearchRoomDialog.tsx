/*
 * Fills the screen during the search with an animation, a notice about the lesson's length and a
 * cancel button. It holds no state and does not close itself: the button only calls the room's
 * `onCancelSearch`.
 */
import { StyleSheet, View } from 'react-native';

import { useAppConfiguration } from '@/core/store/accessors';
import { useRoom } from '@/realtime';
import { I18Text, Icon, LottieAnimationView, MainButton, Screen } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useShare } from '@/ui/layout/useShare';
import { COLOR } from '@/ui/theme';

import { lessonMinutes } from './lessonMinutes';

/** Shown while the service looks for a teacher. Only its button ends the search. */
export default function SearchRoomDialog() {
  const { onCancelSearch } = useRoom();
  const width = useShare('60%');
  // The configured length is text, and `lessonMinutes` reads the number at its start: '25' gives
  // 25. A missing or unreadable value, and also 0, falls back to `LESSON_MINUTES`.
  const { ROOM_DURATION_MINUTES } = useAppConfiguration();
  return (
    <Screen safeAreaEdges={['top', 'bottom', 'left', 'right']}>
      <View style={[styles.column, { width }]}>
        <View style={styles.search}>
          <LottieAnimationView type="search" style={styles.animation} />
          <I18Text tx="room.findingTeacher" size="lg" weight="medium" align="center" role="status" />
        </View>
        <View style={styles.notice}>
          <Icon icon="lightBulbShine" size={28} />
          <I18Text
            tx="room.findingNotice.other"
            txOptions={{ count: lessonMinutes(ROOM_DURATION_MINUTES) }}
            style={styles.noticeText}
          />
        </View>
        <MainButton tx="common.cancel" look="quiet" onPress={onCancelSearch} />
      </View>
    </Screen>
  );
}

/**
 * The search part takes all the height that is left, which pushes the notice and the button to the
 * lower edge. The animation may shrink, so on a low screen it gives way. The notice's text fills
 * the rest of its row and wraps beside the icon instead of running out of the box.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center', gap: SPACE.blocks, padding: SPACE.page },
  search: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  animation: { flexShrink: 1, width: '60%', aspectRatio: 1 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: SPACE.card,
    borderRadius: 12,
    backgroundColor: COLOR.bluer[100],
  },
  noticeText: { flex: 1 },
});
