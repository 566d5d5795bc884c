export const twoDigits = (value: number): string => String(Math.floor(value)).padStart(2, '0');
