/** "1 month", "3 months": for texts that are English for everybody. */
export const counted = (count: number, one: string): string => `${count} ${count === 1 ? one : `${one}s`}`;
