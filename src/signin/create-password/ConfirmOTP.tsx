import { useNavigation } from '@react-navigation/native';

import { api } from '@/core/api';
import { $notifier } from '@/core/notices';
import { useAppSelector } from '@/core/store/store';
import { write } from '@/core/write';
import { $t } from '@/i18n';
import { $router } from '@/shell/router';

import { CodeStep } from '../code/CodeStep';
import { internationalNumber } from '../code/internationalNumber';
import { useCodeCheck } from '../code/useCodeCheck';
import { StepPage } from '../StepPage';
import { tellBriefly } from '../tellBriefly';

const BANNER_SHOWS_FOR_MS = 2000;

const createPassword = write(api.auth.authVerifyCreatePasswordOTP, 'repeat');

/** The last step to a first password: the login then has it filled in. */
export default function ConfirmOTP() {
  const page = useNavigation();
  const { phoneNumber = '', phoneCode = '', requestId = '', verificationId } = useAppSelector(({ AUTH }) => AUTH);
  const check = useCodeCheck({
    begun: { phone: internationalNumber(phoneCode, phoneNumber), requestId, handle: verificationId },
    countsAtOnce: true,
    tell: tellBriefly,
    again: (sent) => api.auth.retryVerifyCreatePassword({ request_id: sent.requestId }),
    async confirm(proof) {
      await createPassword(proof);
      $notifier.success($t('auth.updatePasswordSuccess'), '', BANNER_SHOWS_FOR_MS);
      if (page.isFocused()) $router.reset('Login', { isPhoneType: true, isGlobalUser: false });
    },
  });
  return (
    <StepPage>
      <CodeStep
        phone={phoneNumber}
        resends={check.resends}
        isBusy={check.isConfirming}
        onConfirm={check.confirm}
        onResend={check.resend}
        buttonTx="common.confirm"
      />
    </StepPage>
  );
}
