import type { ModeratorSummary } from '@/core/model/moderatorRecords';
import { useIsTrialVietNamUser } from '@/core/store/segments';
import { useSetUpTrialLesson } from '@/core/store/trialLessonContext';

interface TrialChoice {
  /** Newcomers from Vietnam have the lesson held at once, others pick a time. */
  isHeldAtOnce: boolean;
  isBusy: boolean;
  choose: () => void;
}

/** Makes somebody the teacher of the first lesson. */
export function useTrialChoice(mod: ModeratorSummary): TrialChoice {
  const isHeldAtOnce = useIsTrialVietNamUser();
  const { teacherSelected, isDeciding, setTeacherSelected, refModalSchedule, holdLesson } = useSetUpTrialLesson();
  const pickTime = () => {
    setTeacherSelected(mod);
    refModalSchedule?.current?.open();
  };
  return {
    isHeldAtOnce,
    isBusy: isHeldAtOnce && isDeciding && teacherSelected?.id === mod.id,
    choose: isHeldAtOnce ? () => void holdLesson(mod) : pickTime,
  };
}
