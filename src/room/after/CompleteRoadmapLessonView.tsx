import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { RoomCompletionInfo } from '@/core/model/afterLessonRecords';
import { usePopup } from '@/realtime';
import { DialogPicture } from '@/realtime/dialogs/DialogPicture';
import { I18Text, Icon, LottieAnimationView, MainButton } from '@/ui';
import { SPACE } from '@/ui/layout/space';
import { useMaxDimensions } from '@/ui/layout/useMaxDimensions';
import { COLOR } from '@/ui/theme';

/** A lesson of a course is done: what the learner can do now. */
export function CompleteRoadmapLessonView({ data }: { data: RoomCompletionInfo }) {
  const { hidePopup } = usePopup();
  const { maxWidth, maxHeight, insets } = useMaxDimensions();
  const { is_completed: isCompleted, objectives } = data;
  useEffect(() => {
    if (!isCompleted) hidePopup();
  }, [isCompleted, hidePopup]);
  if (!isCompleted) return null;

  const size = { width: maxWidth, height: maxHeight, paddingTop: insets.top, paddingBottom: 24 + insets.bottom };
  return (
    <View style={[styles.panel, size]}>
      <LottieAnimationView type="confetti" style={StyleSheet.absoluteFill} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.praise}>
        <DialogPicture icon="tavoTalk" size={240} />
        <View style={styles.card}>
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
        </View>
      </ScrollView>
      <MainButton tx="common.ok" look="white" style={styles.button} onPress={() => hidePopup()} />
    </View>
  );
}

const WIDTH = 440;

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 12, paddingHorizontal: SPACE.dialog, backgroundColor: COLOR.yellow },
  scroll: { alignSelf: 'stretch' },
  praise: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 24 },
  /** Words on the confetti itself would be hard to read. */
  card: { width: '100%', maxWidth: WIDTH, gap: 20, padding: 20, borderRadius: 24, backgroundColor: COLOR.white },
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
