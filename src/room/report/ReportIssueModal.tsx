import { type Ref, type RefObject, useRef } from 'react';

interface ReportIssueRef {
  present: () => void;
  dismiss: () => void;
}

export const useReportIssueRef = (): RefObject<ReportIssueRef | null> => useRef<ReportIssueRef>(null);

/** Under construction: the learner has a problem with the teacher. */
export const ReportIssueModal = (_props: { ref: Ref<ReportIssueRef> }): null => null;
