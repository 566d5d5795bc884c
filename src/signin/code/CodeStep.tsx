import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { CodeField, I18Text, MainButton, Touch } from '@/ui';
import { INK } from '@/ui/theme';

import { FormHead } from '../FormHead';
import type { useCodeCheck } from './useCodeCheck';
import { useCountdown } from './useCountdown';

const LENGTH = 6;

interface CodeEntryProps {
  check: ReturnType<typeof useCodeCheck>;
  buttonTx?: 'common.continue' | 'common.confirm';
}

interface CodeStepProps extends CodeEntryProps {
  /** Where the code went, if the learner is to read it in another form. */
  phone?: string;
}

/** A refused code stays, to be corrected. */
function CodeEntry({ check: { isConfirming, confirm }, buttonTx = 'common.continue' }: CodeEntryProps) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const isComplete = code.length === LENGTH;
  return (
    <>
      <CodeField
        accessibilityLabel={t('auth.confirmPhoneLabel')}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={() => isComplete && confirm(code)}
        autoFocus
      />
      <MainButton
        tx={buttonTx}
        look="blue"
        isLoading={isConfirming}
        disabled={!isComplete}
        onPress={() => confirm(code)}
      />
    </>
  );
}

/** Asks for the one-time code that proves a phone number. */
export function CodeStep({ check, phone = check.sent?.phone ?? '', buttonTx }: CodeStepProps) {
  const secondsLeft = useCountdown(check.resends);
  return (
    <View style={styles.step}>
      <FormHead tx="auth.confirmPhoneLabel" icon="tavoTalk" />
      <I18Text tx="auth.confirmPhoneSubtitle" txOptions={{ phone }} align="center" />
      {/* Another code finds empty boxes. */}
      <CodeEntry key={check.resends} check={check} buttonTx={buttonTx} />
      {secondsLeft > 0 ? (
        <I18Text tx="auth.countDownOTP" txOptions={{ time: secondsLeft }} color={INK.gray} style={styles.line} />
      ) : (
        <Touch role="link" style={styles.line} onPress={check.resend}>
          <I18Text tx="auth.resentOTP" color={INK.blue} weight="medium" />
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { alignSelf: 'stretch', gap: 20 },
  // Text and link take the same room.
  line: { alignSelf: 'center', padding: 4, borderRadius: 8 },
});
