import { useId } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { useStateOf } from '@/core/State';
import { useTranslation } from '@/i18n';
import { hasOwnKeys, I18Text, Icon, Input, InputFrame, PillButton } from '@/ui';
import { paddedColumn } from '@/ui/layout/column';
import { COLOR, INK } from '@/ui/theme';

import { usePaymentContext } from './PaymentProvider';

const LONGEST = 20;

/** A coupon for the chosen package, and what the service says to it. */
export function VoucherInputView() {
  const { t } = useTranslation();
  const { coupon } = usePaymentContext();
  const code = useStateOf(coupon.code);
  const { isBusy, answer } = useStateOf(coupon.check.state);
  const isWrong = answer?.problem !== undefined;
  const messageId = useId();
  // Only browsers can tie the two together.
  const invalid = Platform.OS === 'web' && isWrong && { 'aria-invalid': true, 'aria-describedby': messageId };
  return (
    <View style={styles.band}>
      <View style={[paddedColumn, styles.coupon]}>
        <I18Text tx="payment.coupon_code" role="heading" aria-level={2} size="md" weight="bold" />
        <InputFrame isWrong={isWrong} style={styles.box}>
          <Input
            {...invalid}
            value={code}
            onChangeText={(text) => coupon.type(text)}
            onSubmitEditing={coupon.apply}
            // A refused code is mended at once.
            blurOnSubmit={!hasOwnKeys()}
            aria-label={t('payment.coupon_code')}
            placeholder="Enter coupon"
            maxLength={LONGEST}
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="done"
            style={[styles.input, code !== '' && styles.capitals]}
          />
          {answer && !isWrong && <Icon icon="checkFill" size={24} />}
          <PillButton
            tx="payment.apply"
            look="filled"
            disabled={!code}
            isLoading={isBusy}
            onPress={coupon.apply}
            style={styles.apply}
          />
        </InputFrame>
        <View aria-live="polite" id={messageId} style={styles.message}>
          {answer && (
            <I18Text text={answer.problem ?? answer.found} size="xs" color={isWrong ? INK.red : INK.green} />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { borderTopWidth: 8, borderTopColor: COLOR.gray[100] },
  coupon: { gap: 8, paddingTop: 20 },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
    paddingEnd: 6,
    borderRadius: 14,
    backgroundColor: COLOR.gray[100],
  },
  /** At 200 % zoom the button stands below the code. */
  input: { flexGrow: 1, flexShrink: 1, flexBasis: 110, minWidth: 0, height: 50, paddingStart: 14 },
  /** The code leaves as it was typed. */
  capitals: { textTransform: 'uppercase' },
  /** Nothing below moves when the answer comes. */
  message: { minHeight: 24 },
  apply: { marginVertical: 5, minHeight: 40, minWidth: 76, borderRadius: 10 },
});
