import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

import { $toash, type ToastOptions } from '@/core/notices';

import { timeOf } from './timeOf';

/** With a screen reader a question stays so many times longer: it is heard first, then its buttons are looked for. */
const TIMES_LONGER = 6;

/** Has a toast read out, and takes it away after its time. */
export function useToastTime(toast: ToastOptions | undefined): void {
  useEffect(() => {
    if (!toast) return;
    const { text1 = '', text2 = '', props } = toast;
    AccessibilityInfo.announceForAccessibility(`${text1} ${text2}`.trim());
    const time = timeOf(toast);
    if (!time) return;
    let timer = setTimeout(async () => {
      const isHeard = props?.onAccept !== undefined && (await AccessibilityInfo.isScreenReaderEnabled());
      if (isShown) timer = setTimeout($toash.hide, isHeard ? time * (TIMES_LONGER - 1) : 0);
    }, time);
    let isShown = true;
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [toast]);
}
