import { validateName } from '@/core/text';
import { useTranslation } from '@/i18n';
import { I18Text, TextField } from '@/ui';
import { INK } from '@/ui/theme';

import { isNamed } from './answers';
import { CountryField } from './CountryField';
import { QuestionPage } from './QuestionPage';
import { useRegisterInfoPackage } from './useRegisterInfoPackage';

/** What the teacher will call the learner; from abroad also where the learner is from. */
export function NamePage({ isInFront }: { isInFront: boolean }) {
  const { t } = useTranslation();
  const { path, answers, answer, next } = useRegisterInfoPackage();
  const { name } = answers;
  const canLeave = isNamed(path, answers);
  const field = {
    value: name,
    onChangeText: (text: string) => answer({ name: text }),
    onSubmitEditing: () => canLeave && next(),
    autoCapitalize: 'words',
    autoComplete: 'off',
    returnKeyType: 'next',
    error: name === '' || validateName(name) ? undefined : t('common.nameLength'),
    errorLines: 2,
  } as const;
  if (!path.isGlobal) {
    return (
      <QuestionPage
        isInFront={isInFront}
        titleTx="global.your_name"
        event="User_view_signup_update_name"
        canLeave={canLeave}
      >
        <TextField {...field} placeholderTx="flowvn.input_name" />
      </QuestionPage>
    );
  }
  return (
    <QuestionPage isInFront={isInFront} titleTx="registerInfo.titleStepOne" canLeave={canLeave}>
      <I18Text tx="registerInfo.descriptionStepOne" color={INK.gray} align="center" />
      <TextField {...field} labelTx="profile.profile_infomation.profile_username" placeholder="Enter your name" />
      <CountryField />
    </QuestionPage>
  );
}
