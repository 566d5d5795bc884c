import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { CodeField, I18Text, MainButton, Touch } from '@/ui';
import { INK } from '@/ui/theme';

import { FormHead } from '../FormHead';
import { useCountdown } from './useCountdown';

const LENGTH = 6;

interface CodeEntryProps {
  isBusy: boolean;
  onConfirm: (code: string) => void;
  buttonTx?: 'common.continue' | 'common.confirm';
}

interface CodeStepProps extends CodeEntryProps {
  /** Where the code went, as the learner is to read it. */
  phone: string;
  /** How many more codes were asked for: each starts the countdown anew. */
  resends: number;
  onResend: () => void;
}

/** A refused code stays, to be corrected. */
function CodeEntry({ isBusy, onConfirm, buttonTx = 'common.continue' }: CodeEntryProps) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const isComplete = code.length === LENGTH;
  return (
    <>
      <CodeField
        accessibilityLabel={t('auth.confirmPhoneLabel')}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={() => isComplete && onConfirm(code)}
        autoFocus
      />
      <MainButton tx={buttonTx} look="blue" isLoading={isBusy} disabled={!isComplete} onPress={() => onConfirm(code)} />
    </>
  );
}

/** Asks for the one-time code that proves a phone number. */
export function CodeStep({ phone, resends, onResend, ...entry }: CodeStepProps) {
  const secondsLeft = useCountdown(resends);
  return (
    <View style={styles.step}>
      <FormHead tx="auth.confirmPhoneLabel" icon="tavoTalk" />
      <I18Text tx="auth.confirmPhoneSubtitle" txOptions={{ phone }} align="center" />
      {/* Another code finds empty boxes. */}
      <CodeEntry key={resends} {...entry} />
      {secondsLeft > 0 ? (
        <I18Text tx="auth.countDownOTP" txOptions={{ time: secondsLeft }} color={INK.gray} style={styles.line} />
      ) : (
        <Touch role="link" style={styles.line} onPress={onResend}>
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
