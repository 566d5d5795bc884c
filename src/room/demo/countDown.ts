import { minutesText } from '@/core/dates/minutesText';

/**
 * Tells what is left of so many seconds, each second. Returns the way to stop it. A recording of whole seconds stands
 * at 00:00 without an end: whoever watches it leaves when they like.
 */
export function countDown(seconds: number, show: (text: string) => void, end: () => void): () => void {
  let left = seconds;
  const ticker = setInterval(() => {
    left -= 1;
    if (left <= 0) clearInterval(ticker);
    show(left < 0 ? '' : minutesText(left));
    if (left < 0) end();
  }, 1000);
  return () => clearInterval(ticker);
}
