import type { ToastOptions } from '@/core/notices';

const VISIBILITY_TIME = 4000;

/** Milliseconds; undefined for a toast that stays. */
export const timeOf = ({ autoHide = true, visibilityTime = VISIBILITY_TIME }: ToastOptions): number | undefined =>
  autoHide ? visibilityTime : undefined;
