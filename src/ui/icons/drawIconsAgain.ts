/** A browser asks only once for a picture in a style. What it could not get without a connection is fetched now. */
export function drawIconsAgain(): void {
  for (const { style } of document.querySelectorAll<HTMLElement>('[style*="url("]')) style.cssText += '';
}
