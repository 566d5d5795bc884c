import type { PushMessage } from '@/platform/push/types';

import { replaceParams, type TextParam } from './noticeText';

export interface PushNotice {
  title: string;
  text: string;
}

function paramsOf(json: string): TextParam[] | undefined {
  try {
    const params: unknown = JSON.parse(json);
    return Array.isArray(params) && params.every((param) => typeof param === 'object' && param) ? params : undefined;
  } catch {
    return undefined;
  }
}

/** What a push says to the learner: the template with its params, or the plain text where either is missing or broken. */
export function pushNotice({ data = {}, notification }: PushMessage): PushNotice {
  const params = data.params ? paramsOf(data.params) : undefined;
  const plain = data.body ?? notification?.body ?? '';
  return {
    title: data.title ?? notification?.title ?? '',
    text: data.body_with_params && params ? replaceParams(data.body_with_params, params) : plain,
  };
}
