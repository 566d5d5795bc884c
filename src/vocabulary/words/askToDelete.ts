import { $alert } from '@/core/notices';
import { $t } from '@/i18n';

/** No word goes without a question. */
export const askToDelete = (onAgree: () => void): void =>
  $alert.show($t('vocabulary.delete_title'), $t('vocabulary.delete_word'), [
    { text: $t('common.cancel'), style: 'cancel' },
    { text: 'OK', style: 'destructive', onPress: onAgree },
  ]);
