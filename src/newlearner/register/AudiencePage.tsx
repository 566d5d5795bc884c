import { UserAudienceType } from '@/core/model/enums';
import { useAudiences } from '@/core/queries/useAudiences';
import { type MarketingEvent, TrackingService } from '@/shell/tracking';
import { ChoiceList } from '@/signin';
import { ButtonIconText } from '@/ui';

import { QuestionPage } from './QuestionPage';
import { useRegisterInfoPackage } from './useRegisterInfoPackage';

const EVENTS: Partial<Record<number, MarketingEvent>> = {
  [UserAudienceType.WORKER]: 'User_click_Signup_worker',
  [UserAudienceType.PARENT]: 'User_click_Signup_Parent',
  [UserAudienceType.OTHER]: 'User_click_Signup_other',
};

/** Who learns: a parent, a pupil, somebody who works. */
export function AudiencePage({ isInFront }: { isInFront: boolean }) {
  const { path, answers, answer } = useRegisterInfoPackage();
  const query = useAudiences();
  const choose = (audience: number) => {
    const event = EVENTS[audience];
    if (event) void TrackingService.logMKT(event, path.isGlobal);
    answer({ audience });
  };
  return (
    <QuestionPage
      isInFront={isInFront}
      titleTx="flowvn.you_are"
      canLeave={query.data?.data.some(({ id }) => id === answers.audience) === true}
    >
      <ChoiceList query={query}>
        {({ id, name, group_icon }) => (
          <ButtonIconText
            iconUrl={group_icon}
            iconSize={32}
            title={name}
            focus={id === answers.audience}
            onPress={() => choose(id)}
          />
        )}
      </ChoiceList>
    </QuestionPage>
  );
}
