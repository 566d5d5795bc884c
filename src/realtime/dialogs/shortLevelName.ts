/** "Elementary 2" → "Elementary": the steps inside a level do not matter when it is celebrated. */
export const shortLevelName = (name: string): string => name.replace(/\d$/, '').trimEnd();
