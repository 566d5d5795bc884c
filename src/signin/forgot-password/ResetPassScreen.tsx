import { useNavigation } from '@react-navigation/native';

import { api } from '@/core/api';
import { $notifier } from '@/core/notices';
import { write } from '@/core/write';
import { $router, useParams } from '@/shell/router';

import { NewPasswordForm } from '../NewPasswordForm';

const resetPassword = write(api.auth.resetPassword, 'repeat');

/** The new password of somebody who has proved the phone number. */
export default function ResetPassScreen() {
  const { reset_token = '' } = useParams('ResetPassword');
  const page = useNavigation();
  const reset = async (password: string) => {
    const { message = '' } = await resetPassword({ reset_token, password });
    $notifier.success(message);
    if (page.isFocused()) $router.popToRoot();
  };
  return (
    <NewPasswordForm
      titleTx="forgot_password.reset_password_title"
      passwordTx="auth.password"
      confirmationTx="profile.changepass.prompt_password_confirm"
      buttonTx="forgot_password.reset_password"
      onSubmit={reset}
    />
  );
}
