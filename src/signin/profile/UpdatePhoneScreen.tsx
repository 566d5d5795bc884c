import { $notifier } from '@/core/notices';
import { $t } from '@/i18n';
import { useClosePage } from '@/shell/router';

import { UpdatePhoneView } from './UpdatePhoneView';

/** The question for the phone number as a page of its own: nothing follows it, so it says that the number counts. */
export default function UpdatePhoneScreen() {
  const close = useClosePage();
  const finish = (phone: string) => {
    $notifier.success($t('common.confirmed'), phone);
    close();
  };
  return <UpdatePhoneView onDone={finish} />;
}
