import type { ToastOptions } from '@/core/notices';

const SHOWS_FOR_MS = 4000;

/** Milliseconds; undefined for a toast that stays. */
export const timeOf = ({ autoHide = true, visibilityTime = SHOWS_FOR_MS }: ToastOptions): number | undefined =>
  autoHide ? visibilityTime : undefined;
