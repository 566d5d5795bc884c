import { setStringAsync } from 'expo-clipboard';

import { $notifier, $toash } from '@/core/notices';
import { $t } from '@/i18n';

const tellCopied = (): void => $toash.show({ type: 'success', text1: $t('common.copySuccess') });

/** Puts a text where the learner can paste it from, and says so. */
export async function copyText(text: string, tell = tellCopied): Promise<void> {
  try {
    await setStringAsync(text);
    tell();
  } catch (error) {
    $notifier.errorMessage(error);
  }
}
