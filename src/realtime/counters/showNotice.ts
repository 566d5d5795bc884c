import { $toash } from '@/core/notices';
import { localNotifications } from '@/platform/localNotifications';
import { TavoNotificationChannel } from '@/shell/router';

import type { PushNotice } from './pushNotice';

/** Phones put it into the system's notifications, browsers show it over the page. */
export async function showNotice({ title, text }: PushNotice): Promise<void> {
  if (!localNotifications) {
    $toash.show({ type: 'notification', text1: title, text2: text, position: 'top', visibilityTime: 5000 });
    return;
  }
  try {
    await localNotifications.show({ title, text, channel: TavoNotificationChannel.NORMAL });
  } catch (error) {
    console.warn('[PUSH] could not show', error);
  }
}
