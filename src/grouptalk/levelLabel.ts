/** Some levels have several steps. Group talk leaves out the number of the first: "Elementary 1" is "Elementary". */
export const levelLabel = (name: string): string => name.replace(/1$/, '').trimEnd();
