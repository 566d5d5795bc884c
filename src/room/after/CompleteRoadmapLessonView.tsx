import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { RoomCompletionInfo } from '@/core/model/afterLessonRecords';
import { usePopup } from '@/realtime';
import { DialogPicture } from '@/realtime/dialogs/DialogPicture';
import { I18Text, Icon, LottieAnimationView, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useIsLow } from '@/ui/layout/useIsLow';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

/** A lesson of a course is done: what the learner can do now. */
export function CompleteRoadmapLessonView({ data }: { data: RoomCompletionInfo }) {
  const { hidePopup } = usePopup();
  const { maxWidth, maxHeight, insets } = useMaxDimensions();
  const isLying = useIsLow() && maxWidth > maxHeight;
  const { is_completed: isCompleted, objectives } = data;
  useEffect(() => {
    if (!isCompleted) hidePopup();
  }, [isCompleted, hidePopup]);
  if (!isCompleted) return null;

  const size = { width: maxWidth, height: maxHeight, paddingTop: 24 + insets.top, paddingBottom: 24 + insets.bottom };
  const picture = <DialogPicture icon="tavoTalk" size={240} />;
  const button = <MainButton tx="common.ok" look="white" style={styles.button} onPress={() => hidePopup()} />;
  return (
    <View style={[styles.panel, isLying && styles.lying, size]}>
      <LottieAnimationView type="confetti" style={StyleSheet.absoluteFill} />
      {isLying ? (
        <>
          <Praise objectives={objectives} />
          <View style={styles.side}>
            {picture}
            {button}
          </View>
        </>
      ) : (
        <>
          <View style={styles.middle}>
            {picture}
            <Praise objectives={objectives} />
          </View>
          {button}
        </>
      )}
    </View>
  );
}

/** What has no room scrolls inside the card: cut off by the button below it, one would look like the other. */
const Praise = ({ objectives }: Pick<RoomCompletionInfo, 'objectives'>) => (
  <View style={styles.card}>
    <ScrollView contentContainerStyle={styles.words}>
      <I18Text tx="common.completeRoadmapLesson" size="xl" weight="bold" align="center" role="heading" />
      {objectives.length > 0 && (
        <View role="list" style={styles.objectives}>
          {objectives.map((objective, index) => (
            <View key={index} role="listitem" style={styles.objective}>
              <Icon icon="checkCircleShadow" size={28} />
              <I18Text text={objective} weight="medium" style={styles.text} />
            </View>
          ))}
        </View>
      )}
    </ScrollView>
  </View>
);

const WIDTH = 440;

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 24, paddingHorizontal: SPACE.dialog, backgroundColor: COLOR.yellow },
  lying: { flexDirection: 'row', gap: 16 },
  middle: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 24 },
  side: { alignItems: 'center', gap: 24 },
  /** Words on the confetti itself would be hard to read. */
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: WIDTH,
    maxHeight: '100%',
    borderRadius: 24,
    backgroundColor: COLOR.white,
    overflow: 'hidden',
  },
  words: { gap: 20, padding: 20 },
  objectives: { gap: 8 },
  objective: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 28,
    backgroundColor: COLOR.background[100],
  },
  text: { flex: 1 },
  button: { alignSelf: 'center', width: '100%', maxWidth: WIDTH },
});
