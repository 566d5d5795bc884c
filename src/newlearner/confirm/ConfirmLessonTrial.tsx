import type { Id } from '@/core/model/Id';
import type { TrialRegistration } from '@/core/model/topicRecords';
import { I18Text } from '@/ui';

interface ConfirmLessonTrialProps {
  topic_registration_info?: TrialRegistration;
  userPlanId?: Id;
}

/** The lesson that a newcomer from Vietnam has chosen, and what has become of it. */
export const ConfirmLessonTrial = ({ topic_registration_info: info, userPlanId }: ConfirmLessonTrialProps) => (
  <I18Text text={`Under construction ${info?.topic_title} ${userPlanId}`} />
);
