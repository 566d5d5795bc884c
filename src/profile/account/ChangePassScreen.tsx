import { type RefObject, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { $notifier } from '@/core/notices';
import { newPasswordProblem } from '@/core/text';
import { useTask } from '@/core/useTask';
import { $t } from '@/i18n';
import { useClosePage } from '@/shell/router';
import { MainButton, PasswordField } from '@/ui';

import { changePassword } from './changePassword';
import { FormPage } from './FormPage';

/** For what the learner can put right at once. */
const HINT_SHOWS_FOR_MS = 2000;

/** A new password in place of the old one. */
export default function ChangePassScreen() {
  const [old, setOld] = useState('');
  const [next, setNext] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const nextField = useRef<TextInputInstance>(null);
  const confirmationField = useRef<TextInputInstance>(null);
  const close = useClosePage();
  const { isBusy, run } = useTask(async () => {
    $notifier.success(await changePassword(old, next));
    close();
  });
  const submit = () => {
    const problem = newPasswordProblem({ old, next, confirmation });
    if (problem) $notifier.error($t(problem), '', HINT_SHOWS_FOR_MS);
    else void run();
  };
  /** The keyboard stays open on the way to the next field. */
  const leadTo = (field: RefObject<TextInputInstance | null>) =>
    ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => field.current?.focus() }) as const;

  return (
    <FormPage tavo="tavoOk">
      <PasswordField
        {...leadTo(nextField)}
        autoComplete="current-password"
        placeholderTx="profile.changepass.prompt_password_old"
        value={old}
        onChangeText={setOld}
      />
      <PasswordField
        {...leadTo(confirmationField)}
        ref={nextField}
        autoComplete="new-password"
        placeholderTx="profile.changepass.prompt_password_new"
        value={next}
        onChangeText={setNext}
      />
      <PasswordField
        ref={confirmationField}
        autoComplete="new-password"
        placeholderTx="profile.changepass.prompt_password_confirm"
        value={confirmation}
        onChangeText={setConfirmation}
        onSubmitEditing={submit}
      />
      <MainButton tx="profile.menu_change_password" look="blue" isLoading={isBusy} onPress={submit} />
    </FormPage>
  );
}
