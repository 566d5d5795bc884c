/**
 * The second half of a double click on a control would mark all texts of the page that the first one has led to.
 * Returns the way back.
 */
export function leaveTextsUnmarked(): () => void {
  let isTouch = false;
  const follow = (event: MouseEvent) => {
    if (event.detail === 1) isTouch = (event.target as Element).closest('[data-touch]') !== null;
    else if (isTouch) event.preventDefault();
  };
  document.addEventListener('mousedown', follow, true);
  return () => document.removeEventListener('mousedown', follow, true);
}
