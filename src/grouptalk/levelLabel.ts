/** The first of several steps of a level has its plain name here: "Elementary" for "Elementary1". */
export const levelLabel = (name: string): string => name.replace(/1$/, '').trimEnd();
