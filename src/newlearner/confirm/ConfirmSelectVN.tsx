import type { TrialRegistration } from '@/core/model/topicRecords';
import { I18Text } from '@/ui';

/** The third step in Vietnam: the lesson that the team is about to confirm. */
export const ConfirmSelectVN = ({ info }: { info?: TrialRegistration }) => (
  <I18Text text={info?.topic_title ?? 'Under construction'} />
);
