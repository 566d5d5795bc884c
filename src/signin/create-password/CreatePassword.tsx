import { ActionAuth } from '@/core/store/authSlice';
import { useAppDispatch } from '@/core/store/store';
import { $router } from '@/shell/router';

import { NewPasswordForm } from '../NewPasswordForm';

/** The first password of an account that was made with a social one. It waits until the phone number is confirmed. */
export default function CreatePassword() {
  const dispatch = useAppDispatch();
  const keep = async (password: string) => {
    dispatch(ActionAuth.updatePassword(password));
    $router.navigate('ConfirmPhoneNumber');
  };
  return (
    <NewPasswordForm
      titleTx="auth.createNewPassword"
      passwordTx="profile.changepass.prompt_password_new"
      confirmationTx="auth.confirmPasswordNew"
      buttonTx="common.continue"
      onSubmit={keep}
    />
  );
}
