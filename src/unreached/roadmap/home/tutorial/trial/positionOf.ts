/** Where the teachers of a guide are suggested: "home" of "position=home". */
export const positionOf = (condition: string): string => condition.slice(condition.indexOf('=') + 1);
