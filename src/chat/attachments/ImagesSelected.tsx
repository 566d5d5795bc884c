/** Under construction: the picked pictures above the composer. */
export const ImagesSelected = (): null => null;
