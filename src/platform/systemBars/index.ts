/** A browser's bars are its own. */
export const hideNavigationBar = (_isHidden: boolean): void => undefined;
