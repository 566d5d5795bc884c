import { useEffect, useState } from 'react';

import { typography } from './typography';

/** The page's style sheet names every face; a browser fetches one when a text first uses it. */
export const customFontsToLoad = [
  ...Object.values(typography.fonts.spaceGrotesk),
  ...Object.values(typography.fonts.manrope),
  'Manrope-Light',
  'Manrope-ExtraLight',
];

const FIRST_SCREEN = [typography.primary.normal, typography.primary.medium, typography.primary.bold];
const PATIENCE = 1500;

const arrival =
  typeof document === 'undefined'
    ? Promise.resolve()
    : Promise.race([
        Promise.allSettled(FIRST_SCREEN.map((face) => document.fonts.load(`16px "${face}"`))),
        new Promise((resolve) => setTimeout(resolve, PATIENCE)),
      ]);

/** Waits for the faces of the first screen, and not for ever: without them it shows in the browser's own. */
export function useFontsLoaded(): boolean {
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => void arrival.then(() => setLoaded(true)), []);
  return isLoaded;
}
