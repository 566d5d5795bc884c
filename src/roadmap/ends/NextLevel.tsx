/** Under construction. */
export const NextLevel = () => null;
