import { setStringAsync } from 'expo-clipboard';

import { $notifier, $toash } from '@/core/notices';
import { $t } from '@/i18n';

/** Puts a text where the learner can paste it from, and says so. */
export async function copyText(text: string): Promise<void> {
  try {
    await setStringAsync(text);
    $toash.show({ type: 'success', text1: $t('common.copySuccess') });
  } catch (error) {
    $notifier.errorMessage(error);
  }
}
