import { useState } from 'react';

import { api } from '@/core/api';
import { Config } from '@/core/config';
import { accepted } from '@/core/http';
import { AuthSocialType } from '@/core/model/enums';
import { $notifier } from '@/core/notices';
import { useTask } from '@/core/useTask';
import { $t } from '@/i18n';
import { social, type SocialProvider } from '@/platform/social';

import { refusalText } from '../refusalText';
import { startSession } from '../startSession';

const BANNER_SHOWS_FOR_MS = 5000;
const ACCOUNTS = {
  google: { type: AuthSocialType.GOOGLE, name: 'Google' },
  fb: { type: AuthSocialType.FACEBOOK, name: 'Facebook' },
  apple: { type: AuthSocialType.APPLE, name: 'Apple' },
};

async function signIn(provider: SocialProvider): Promise<void> {
  const { type, name } = ACCOUNTS[provider];
  if (!social.isReady(provider)) throw new Error($t('auth.socialUnavailable', { social: name }));
  const token = await social.signIn(provider, Config.GOOGLE_CLIENT_ID);
  if (!token) return;
  await startSession(async () => {
    const reply = await api.auth.loginSocial({ type, token });
    const tokens = accepted(reply)?.token;
    if (!tokens) throw new Error(refusalText(reply));
    return tokens;
  });
}

/** Signs in, or up, with an account that the learner has elsewhere; one attempt at a time. */
export function useLoginSocial() {
  const [provider, setProvider] = useState<SocialProvider>();
  const { isBusy, run } = useTask(
    (chosen: SocialProvider) => {
      setProvider(chosen);
      return signIn(chosen);
    },
    (error) => $notifier.errorMessage(error, BANNER_SHOWS_FOR_MS),
  );
  return { isLoading: isBusy, loadingType: isBusy ? provider : undefined, onLogin: run };
}
