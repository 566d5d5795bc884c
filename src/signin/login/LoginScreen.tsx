import { useParams } from '@/shell/router';

import { FormHead } from '../FormHead';
import { SignInPage } from '../SignInPage';
import { LoginForm } from './LoginForm';

export default function LoginScreen() {
  // A sign-out may lead here without saying how the learner came in.
  const { isPhoneType = true, isGlobalUser = false } = useParams('Login');
  return (
    <SignInPage>
      <FormHead tx="auth.login" />
      <LoginForm isPhoneType={isPhoneType} isGlobalUser={isGlobalUser} />
    </SignInPage>
  );
}
