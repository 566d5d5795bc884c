import { useEffect } from 'react';

import { useAppSelector } from '@/core/store/store';
import { useParams } from '@/shell/router';
import { TrackingService } from '@/shell/tracking';

import { CodePage } from '../code/CodePage';
import { FormHead } from '../FormHead';
import { SignInPage } from '../SignInPage';
import { SignUpForm } from './SignUpForm';
import { useSignUp } from './useSignUp';

/** A new account: the form, and for a phone number the code that proves it. */
export default function SignUpScreen() {
  const { type, isGlobalUser } = useParams('SignUp');
  const isPhoneType = type === 'phone';
  const isAbroad = useAppSelector(({ USER }) => USER.isGlobalIP === true);
  const { check, byPhone, byEmail, isMailing } = useSignUp();
  const hasCode = check.sent !== undefined;

  useEffect(() => {
    void TrackingService.logMKT(isAbroad ? 'User_view_sign_up' : 'User_view_signup_update_phone', isAbroad);
  }, [isAbroad]);
  useEffect(() => {
    if (hasCode && !isAbroad) void TrackingService.logMKT('User_view_verify_OTP', false);
  }, [hasCode, isAbroad]);

  return (
    <SignInPage onBack={check.sent && check.back}>
      {check.sent ? (
        <CodePage check={check} />
      ) : (
        <>
          <FormHead tx="auth.signUp" />
          <SignUpForm
            isPhoneType={isPhoneType}
            isGlobalUser={isGlobalUser}
            isBusy={check.isAsking || isMailing}
            onContinue={isPhoneType ? byPhone : byEmail}
          />
        </>
      )}
    </SignInPage>
  );
}
