const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** When a room starts, in the device's time zone: "09:05, Today", or "09:05, 25/10/2022" on any but the next day. */
export function getDayEstimate(time: number): string {
  const moment = new Date(time);
  const now = new Date();
  const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  const clock = `${twoDigits(moment.getHours())}:${twoDigits(moment.getMinutes())}`;
  if (moment.toDateString() === now.toDateString()) return `${clock}, Today`;
  if (moment.toDateString() === tomorrow.toDateString()) return `${clock}, Tomorrow`;
  return `${clock}, ${twoDigits(moment.getDate())}/${twoDigits(moment.getMonth() + 1)}/${moment.getFullYear()}`;
}
