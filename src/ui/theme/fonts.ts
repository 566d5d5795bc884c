import { State, useStateOf } from '@/core/State';
import { wait } from '@/core/wait';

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

const isLoaded = new State(false);

/** Called once, at the start. Waits for the faces of the first screen, and not for ever: browsers have their own. */
export async function fetchFonts(): Promise<void> {
  const faces = FIRST_SCREEN.map((face) => document.fonts.load(`16px "${face}"`));
  await Promise.race([Promise.allSettled(faces), wait(PATIENCE)]);
  isLoaded.set(true);
}

export const useFontsLoaded = (): boolean => useStateOf(isLoaded);
