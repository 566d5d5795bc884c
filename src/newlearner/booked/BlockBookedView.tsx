import type { RegisteredTopic, TrialRegistration } from '@/core/model/topicRecords';
import { I18Text } from '@/ui';

/** A lesson that is booked, or will be once it is paid for. */
export const BlockBookedView = ({ schedule }: { schedule?: RegisteredTopic | TrialRegistration }) => (
  <I18Text text={`Under construction ${schedule?.title}`} />
);
