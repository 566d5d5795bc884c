import { useState } from 'react';

export interface ScrollThreshold {
  /** The content fits when it takes less than this share of the view … */
  percent?: number;
  /** … or, when set, leaves more than these points free. */
  point?: number;
}

export const contentFits = (content: number, view: number, { percent = 0.92, point = 0 }: ScrollThreshold): boolean =>
  point ? content < view - point : content < view * percent;

/** Scrolls only while the content does not fit. */
export function useAutoPreset(threshold: ScrollThreshold = {}) {
  const [view, setView] = useState(0);
  const [content, setContent] = useState(0);
  const isMeasured = view > 0 && content > 0;
  return { isScrolling: !isMeasured || !contentFits(content, view, threshold), setView, setContent };
}
