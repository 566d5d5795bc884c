/** Under construction. */
export const RSkipLevelView = () => null;
