import type { TrialRegistration } from '@/core/model/topicRecords';
import { I18Text } from '@/ui';

export default function SetUpTrialVNLesson({ info }: { info?: TrialRegistration }) {
  return <I18Text text={info?.topic_title ?? 'Under construction'} />;
}
