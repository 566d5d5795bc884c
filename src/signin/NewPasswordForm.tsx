import { useState } from 'react';

import { newPasswordProblem } from '@/core/text';
import { useTask } from '@/core/useTask';
import { $t, type TranslationKey } from '@/i18n';
import { MainButton, PasswordField } from '@/ui';

import { FormHead } from './FormHead';
import { StepPage } from './StepPage';
import { tellBriefly } from './tellBriefly';

interface NewPasswordFormProps {
  titleTx: TranslationKey;
  passwordTx: TranslationKey;
  confirmationTx: TranslationKey;
  buttonTx: TranslationKey;
  /** Gets the password as it was typed, once it is a good one. */
  onSubmit: (password: string) => Promise<void>;
}

/** A new password, typed twice. */
export function NewPasswordForm({ titleTx, passwordTx, confirmationTx, buttonTx, onSubmit }: NewPasswordFormProps) {
  const [next, setNext] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const { isBusy, run } = useTask(async () => {
    const problem = newPasswordProblem({ next, confirmation });
    if (problem) throw new Error($t(problem));
    await onSubmit(next);
  }, tellBriefly);
  const submit = () => void run();
  const field = { autoComplete: 'new-password', onSubmitEditing: submit } as const;

  return (
    <StepPage>
      <FormHead tx={titleTx} icon="tavoOk" />
      <PasswordField {...field} placeholderTx={passwordTx} value={next} onChangeText={setNext} />
      <PasswordField {...field} placeholderTx={confirmationTx} value={confirmation} onChangeText={setConfirmation} />
      <MainButton tx={buttonTx} look="blue" isLoading={isBusy} onPress={submit} />
    </StepPage>
  );
}
