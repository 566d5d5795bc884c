import { useTranslation } from '@/i18n';
import { ButtonIconText } from '@/ui';

import { LEVELS } from './levels';
import { QuestionPage } from './QuestionPage';
import { useRegisterInfoPackage } from './useRegisterInfoPackage';

/** How well the learner speaks, by the learner's own judgement. */
export function LevelPage({ isInFront }: { isInFront: boolean }) {
  const { t } = useTranslation();
  const { path, answers, answer } = useRegisterInfoPackage();
  return (
    <QuestionPage
      isInFront={isInFront}
      titleTx="registerInfo.titleStepTwo"
      event="User_view_sign_up_Level"
      canLeave={Boolean(answers.level)}
    >
      {LEVELS.map(({ id, icon, key, title, description }) => (
        <ButtonIconText
          key={id}
          icon={icon}
          title={path.isGlobal ? title : t(`flowvn.${key}`)}
          description={path.isGlobal ? description : t(`flowvn.${key}_description`)}
          focus={id === answers.level}
          onPress={() => answer({ level: id })}
        />
      ))}
    </QuestionPage>
  );
}
