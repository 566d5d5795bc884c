import type { Id } from '@/core/model/Id';
import type { ModeratorSummary } from '@/core/model/moderatorRecords';

export interface ScheduleViewProps {
  mod: Pick<ModeratorSummary, 'id' | 'name'>;
  timeShiftID?: Id;
  scheduleId?: Id;
  hashtagID?: Id;
  /** Stands in for a missing `hashtagID`. */
  topicHashtagID?: Id;
  topicID?: Id;
  roadmapID?: Id;
  onBack: () => void;
  /** While the first lesson is being set up, a time is only picked here. */
  isTrialLesson?: boolean;
  /** Gets that time, in milliseconds. */
  handleSchedule?: (startTime: number) => void;
}

/** Under construction. */
export function ScheduleView(_props: ScheduleViewProps) {
  return null;
}
