import { $t } from '@/i18n';
import type { CallingOptions } from '@/platform/calls';
import { TavoExtraActivity, TavoNotificationChannel } from '@/shell/router';

/** What every call record has in common, pushed or fetched. */
export interface CallRecord {
  topic_title?: string;
  uuid?: string;
}

/** Also writes the call's id into the record, which the calling view receives. */
export function makeCallingOptionsWithPayload(
  uuid: string,
  payload: CallRecord,
  extra?: { title?: string; body?: string },
): CallingOptions {
  payload.uuid = uuid;
  return {
    channelId: TavoNotificationChannel.CALLING,
    channelName: 'Video Call',
    notificationIcon: 'ic_launcher',
    notificationTitle: extra?.title || 'Tavo',
    notificationBody: extra?.body || payload.topic_title || '',
    answerText: $t('calling.accept'),
    declineText: $t('calling.reject'),
    notificationColor: 'colorAccent',
    notificationSound: 'ringing_3.wav',
    mainComponent: TavoExtraActivity.TAVO_CALLING,
    payload,
  };
}
