/** The file of a picture. On a Mac, and in Windows, "arrowDown" and "arrowdown" would be the same one. */
export const fileOf = (name: string): string => (name === 'arrowDown' ? 'arrowDownDouble' : name);
