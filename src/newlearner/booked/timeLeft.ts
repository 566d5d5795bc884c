import type { TranslationKey } from '@/i18n';

type Unit = 'hours' | 'minutes' | 'seconds';

interface TimePart {
  /** With two digits at least. */
  digits: string;
  /** By the number alone: "00 Hour", "02 Hours". */
  unit: TranslationKey;
}

/** What a countdown shows of so many seconds. A day and more stays in hours. */
export function timeLeft(seconds: number): TimePart[] {
  const left = Math.max(0, seconds);
  const parts: [Unit, number][] = [
    ['hours', Math.floor(left / 3600)],
    ['minutes', Math.floor(left / 60) % 60],
    ['seconds', left % 60],
  ];
  return parts.map(([unit, number]) => ({
    digits: String(number).padStart(2, '0'),
    unit: `global.${unit}_${number > 1 ? 'other' : 'one'}`,
  }));
}
