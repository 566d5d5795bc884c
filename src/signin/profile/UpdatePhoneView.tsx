import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsGlobalUser } from '@/core/store/segments';
import { TrackingEvents, TrackingService } from '@/shell/tracking';

import { CodePage } from '../code/CodePage';
import { PhoneEntry } from '../phone-code/PhoneEntry';
import { SignInPage } from '../SignInPage';
import { askToSignOut } from './askToSignOut';
import { usePhoneCheck } from './usePhoneCheck';

interface UpdatePhoneViewProps {
  /** The number is the learner's. Without it, what follows is up to whoever follows the learner's record. */
  onDone?: (phone: string) => void;
}

/** Asks for the learner's phone number and proves it. */
export function UpdatePhoneView({ onDone }: UpdatePhoneViewProps) {
  const isGlobal = useIsGlobalUser();
  const { check, ask } = usePhoneCheck(onDone);
  const hasCode = check.sent !== undefined;

  useEffect(() => void TrackingService.marketing(TrackingEvents.User_view_signup_update_phone), []);
  useEffect(() => {
    if (isGlobal) return;
    void TrackingService.logMKT(hasCode ? 'User_view_verify_OTP' : 'User_view_signup_update_phone', false);
  }, [hasCode, isGlobal]);

  return (
    <SignInPage onBack={hasCode ? check.back : () => askToSignOut('Login')}>
      {hasCode ? (
        <CodePage check={check} />
      ) : (
        <View style={styles.form}>
          <PhoneEntry
            titleTx="auth.enterParentPhoneLabel"
            icon="tavoTalk"
            buttonTx="common.continue"
            isBusy={check.isAsking}
            onNext={ask}
          />
        </View>
      )}
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
});
