import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { CodeField, I18Text, MainButton, Touch } from '@/ui';
import { INK } from '@/ui/theme';

import { useCountdown } from './useCountdown';

const LENGTH = 6;

interface CodeStepProps {
  /** Where the code went, as the learner is to read it. */
  phone: string;
  /** How many more codes were asked for: each starts the countdown anew. */
  resends: number;
  isBusy: boolean;
  onConfirm: (code: string) => void;
  onResend: () => void;
  buttonTx?: 'common.continue' | 'common.confirm';
}

/** Asks for the one-time code that proves a phone number. A refused code stays, to be corrected. */
export function CodeStep({
  phone,
  resends,
  isBusy,
  onConfirm,
  onResend,
  buttonTx = 'common.continue',
}: CodeStepProps) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const secondsLeft = useCountdown(resends);
  const isComplete = code.length === LENGTH;
  return (
    <View style={styles.step}>
      <I18Text tx="auth.confirmPhoneLabel" preset="heading" size="lg" role="heading" align="center" />
      <I18Text tx="auth.confirmPhoneSubtitle" txOptions={{ phone }} align="center" />
      <CodeField
        accessibilityLabel={t('auth.confirmPhoneLabel')}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={() => isComplete && onConfirm(code)}
        autoFocus
      />
      <MainButton
        tx={buttonTx}
        look="blue"
        isLoading={isBusy}
        disabled={!isComplete}
        onPress={() => onConfirm(code)}
      />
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
