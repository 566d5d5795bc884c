import type { Id } from '@/core/model/Id';

import type { BookableLesson } from './bookingOf';
import { BookTimeView } from './BookTimeView';
import { TrialTimeView } from './TrialTimeView';

export interface ScheduleViewProps extends BookableLesson {
  timeShiftID?: Id;
  /** Called when the view has gone: it closes by itself, also by the back key. */
  onBack: () => void;
  /** While the first lesson is being set up, a time is only picked here. */
  isTrialLesson?: boolean;
  /** Gets that time, in milliseconds. */
  handleSchedule?: (startTime: number) => void;
}

/** The times at which a teacher can be booked. It is made anew for each teacher. */
export const ScheduleView = ({ isTrialLesson = false, handleSchedule, ...booking }: ScheduleViewProps) =>
  isTrialLesson ? <TrialTimeView {...booking} onPick={handleSchedule} /> : <BookTimeView {...booking} />;
