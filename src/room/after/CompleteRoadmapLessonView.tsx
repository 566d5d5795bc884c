import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { RoomCompletionInfo } from '@/core/model/afterLessonRecords';
import { usePopup } from '@/realtime';
import { DialogPicture } from '@/realtime/dialogs/DialogPicture';
import { I18Text, Icon, LottieAnimationView, MainButton } from '@/ui';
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
        <I18Text tx="common.completeRoadmapLesson" size="xl" weight="bold" align="center" role="heading" />
        <View role="list" style={styles.objectives}>
          {objectives.map((objective, index) => (
            <View key={index} role="listitem" style={styles.objective}>
              <Icon icon="checkCircleShadow" size={28} />
              <I18Text text={objective} weight="medium" style={styles.text} />
            </View>
          ))}
        </View>
      </ScrollView>
      <MainButton tx="common.ok" look="white" style={styles.button} onPress={() => hidePopup()} />
    </View>
  );
}

const WIDTH = 440;

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 12, paddingHorizontal: 24, backgroundColor: COLOR.yellow },
  scroll: { alignSelf: 'stretch' },
  praise: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 24 },
  objectives: { width: '100%', maxWidth: WIDTH, gap: 12 },
  objective: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 28,
    backgroundColor: COLOR.white,
  },
  text: { flex: 1 },
  button: { alignSelf: 'center', width: '100%', maxWidth: WIDTH },
});
