import { dateFormat } from '@/core/dates/labels';

/** The bookable times, in milliseconds, by their day as "05/03". */
export type Slots = ReadonlyMap<string, readonly number[]>;

export const dayOf = (time: number): string => dateFormat(time, 'dd/MM');
const clockOf = (time: number): string => dateFormat(time, 'HH:mm');

export function slotsOf(times: readonly number[]): Slots {
  const slots = new Map<string, number[]>();
  for (const time of times) slots.set(dayOf(time), [...(slots.get(dayOf(time)) ?? []), time]);
  return slots;
}

/** What can be chosen beside a time. Without one the first day's times are offered. */
export const timesBeside = (slots: Slots, time: number | undefined): readonly number[] =>
  (time === undefined ? [...slots.values()][0] : slots.get(dayOf(time))) ?? [];

/** The same time of another day, else that day's first. */
export function movedTo(slots: Slots, day: string, time: number | undefined): number | undefined {
  const times = slots.get(day) ?? [];
  const clock = time === undefined ? undefined : clockOf(time);
  return times.find((other) => clockOf(other) === clock) ?? times[0];
}
