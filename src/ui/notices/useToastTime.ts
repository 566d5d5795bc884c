import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';

import { $toash, type ToastOptions } from '@/core/notices';

import { wayBackTo } from '../overlay/wayBackTo';
import { timeOf } from './timeOf';

/**
 * Takes a toast away after its time. For keyboard users the time begins anew with each step, and stops once they are in
 * the toast. When it goes, the focus returns to where it was before.
 */
export function useToastTime(toast: ToastOptions | undefined, place: RefObject<HostInstance | null>): void {
  useEffect(() => {
    const time = toast && timeOf(toast);
    const region = place.current as unknown as HTMLElement | null;
    if (!time || !region) return;
    let timer = setTimeout($toash.hide, time);
    const restart = () => {
      clearTimeout(timer);
      timer = setTimeout($toash.hide, time);
    };
    let opener = document.activeElement;
    const follow = ({ type, target }: FocusEvent) => {
      const view = target as Element;
      const isInside = region.contains(view);
      if (type === 'focusout') return isInside ? restart() : undefined;
      if (!isInside) opener = view;
      if (!view.matches(':focus-visible')) return;
      if (isInside) clearTimeout(timer);
      else restart();
    };
    const moves = ['focusin', 'focusout'] as const;
    for (const move of moves) document.addEventListener(move, follow);
    return () => {
      for (const move of moves) document.removeEventListener(move, follow);
      clearTimeout(timer);
      if (region.contains(document.activeElement)) wayBackTo(opener)();
    };
  }, [toast, place]);
}
