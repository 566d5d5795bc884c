export interface Size {
  width: number;
  height: number;
}

/** The size at which a picture of the natural size fills the given limits without losing its proportions. */
export function fitSize({ width, height }: Size, maxWidth?: number, maxHeight?: number): Size {
  if (!width || !height) return { width: 0, height: 0 };
  const limits = [maxWidth && maxWidth / width, maxHeight && maxHeight / height].filter((limit) => limit !== undefined);
  const factor = limits.length ? Math.min(...limits) : 1;
  return { width: width * factor, height: height * factor };
}
