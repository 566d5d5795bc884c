import { $t } from '@/i18n';
import { copyText } from '@/shell/share';
import { useActionSheet } from '@/ui';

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
      (index) => index === 0 && void copyText(text),
    );
}
