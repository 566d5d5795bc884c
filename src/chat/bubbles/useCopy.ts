import { setStringAsync } from 'expo-clipboard';

import { $notifier, $toash } from '@/core/notices';
import { $t } from '@/i18n';
import { useActionSheet } from '@/ui';

async function copy(text: string): Promise<void> {
  try {
    await setStringAsync(text);
    $toash.show({ type: 'success', text1: $t('common.copySuccess') });
  } catch (error) {
    $notifier.errorMessage(error);
  }
}

/** Offers to copy a text. */
export function useCopy(text: string): () => void {
  const { showActionSheetWithOptions } = useActionSheet();
  return () =>
    showActionSheetWithOptions(
      {
        options: [$t('profile.purchasehistory.action_copy'), $t('common.cancel')],
        cancelButtonIndex: 1,
        destructiveButtonIndex: -1,
      },
      (index) => index === 0 && void copy(text),
    );
}
