import { createContext, type ReactNode, useContext, useMemo, useRef } from 'react';

import type { RoadmapTopic, ScheduleRegistration } from '@/core/model/roadmapRecords';
import { CanScheduleModal, type CanScheduleRef } from '@/daily';

import type { RoadmapTopicStatus } from '../detail/rowsOf';
import { roadmaps } from '../main/useRoadmapMain';

interface Sheets {
  /** Asks before a lesson is taken or booked again. */
  confirm: (topic: RoadmapTopic, type: RoadmapTopicStatus) => void;
  /** Asks before a booked lesson is cancelled. `endsLater`: later lessons of the course go with it. */
  cancel: (lesson: ScheduleRegistration, endsLater: boolean) => void;
}

const CourseSheetsContext = createContext<Sheets>({ confirm: () => undefined, cancel: () => undefined });

/** What the cards of a course ask. Each question stands once, on the page: a card can go while it is open. */
export const useCourseSheets = () => useContext(CourseSheetsContext);

export function CourseSheets({ children }: { children: ReactNode }) {
  const step = useRef<CanScheduleRef>(null);
  const sheets = useMemo<Sheets>(
    () => ({
      confirm(topic, type) {
        const { currentRoadmap } = roadmaps.state.get();
        if (currentRoadmap) step.current?.onShow({ topic, type, currentRoadmap });
      },
      cancel: () => undefined,
    }),
    [],
  );
  return (
    <CourseSheetsContext value={sheets}>
      {children}
      <CanScheduleModal ref={step} />
    </CourseSheetsContext>
  );
}
