import { api } from '@/core/api';
import { expectSuccess } from '@/core/http';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useIsTrialVietNamUser } from '@/core/store/segments';
import { SetUpLessonStep, useSetUpTrialLesson } from '@/core/store/trialLessonContext';
import { useTask } from '@/core/useTask';

/** Makes somebody the teacher of the first lesson: held at once for newcomers from Vietnam, others pick a time. */
export function useTrialChoice(mod: ModeratorSummary): () => void {
  const isStarter = useIsTrialVietNamUser();
  const { topicSelected: topic, refModalSchedule, setTeacherSelected, setStep } = useSetUpTrialLesson();
  const { run } = useTask(async () => {
    const topic_id = topic?.topic_id || topic?.id || 0;
    const booking = { hash_tag_id: topic?.hash_tag_id ?? 0, topic_id, moderator_id: mod.id };
    expectSuccess(await api.topicRegistration.registerTrialVN(booking));
    setStep(SetUpLessonStep.StepThree);
  });
  return () => {
    setTeacherSelected(mod);
    if (isStarter) void run();
    else refModalSchedule?.current?.open();
  };
}
