import { $notifier, $toash } from '@/core/notices';
import { $t } from '@/i18n';
import { putOnClipboard } from '@/platform/clipboard';

const tellCopied = (): void => $toash.show({ type: 'success', text1: $t('common.copySuccess') });

/** Puts a text where the learner can paste it from, and says so. */
export async function copyText(text: string, tell = tellCopied): Promise<void> {
  if (await putOnClipboard(text).catch(() => false)) tell();
  else $notifier.error($t('error.default'));
}
