import { ConfirmLessonTrial } from '../confirm/ConfirmLessonTrial';
import { type CardProps, GetStartedScreen } from './GetStartedScreen';
import { PurchasedView } from './PurchasedView';

function TrialCard({ block }: CardProps) {
  const plan = block.temp_topic_registration_config?.user_plan;
  return <ConfirmLessonTrial topic_registration_info={plan?.topic_registration_info} userPlanId={plan?.id} />;
}

const CARDS = { registered_topics: PurchasedView, temp_topic_registration: TrialCard };

/** "Get started" in Vietnam. The root around the tabs asks for the blocks, and covers them while there is no lesson. */
const GetStartedVNMain = () => <GetStartedScreen cards={CARDS} />;

export default GetStartedVNMain;
