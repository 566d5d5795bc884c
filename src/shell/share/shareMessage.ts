import { shareText } from '@/platform/share';

import { copyText } from './copyText';

/** Opens the device's share sheet. Where there is none, the learner can paste the message. */
export async function shareMessage(message: string): Promise<void> {
  if (!(await shareText(message))) await copyText(message);
}
