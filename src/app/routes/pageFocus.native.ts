/** Phones need no mark on a page. */
export const pageLayout = undefined;
export const tabPageLayout = undefined;

/** Phones do it by themselves. */
export const usePageFocus = (): void => undefined;
export const followTabPress = (_isOpen: boolean): void => undefined;
