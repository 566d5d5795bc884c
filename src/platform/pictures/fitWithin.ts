const LONGEST = 1000;

/** The size that a picture is sent in: never larger than it was. */
export function fitWithin({ width, height }: { width: number; height: number }) {
  const scale = Math.min(1, LONGEST / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
