import { State, useStateOf } from '@/core/State';
import { wait } from '@/core/wait';
import type { Language } from '@/i18n';

import { typography } from './typography';

/** The page's style sheet names every face; a browser fetches one when a text first uses it. */
export const customFontsToLoad = [
  ...Object.values(typography.fonts.spaceGrotesk),
  ...Object.values(typography.fonts.manrope),
  'Manrope-Light',
  'Manrope-ExtraLight',
];

const FIRST_SCREEN = [typography.primary.normal, typography.primary.medium, typography.primary.bold];
const WAITS_FOR_MS = 1500;

/** A face has a file for each alphabet: one letter brings it. */
const LETTERS = { en: 'a', vi: 'ế', th: 'ก' };

const isLoaded = new State(false);

/** Waits for the letters of the first screen, and not for ever: browsers have their own. */
export async function fetchLetters(language: Language): Promise<void> {
  const faces = FIRST_SCREEN.map((face) => document.fonts.load(`16px "${face}"`, LETTERS[language]));
  await Promise.race([Promise.allSettled(faces), wait(WAITS_FOR_MS)]);
}

/** Called once, at the start. */
export const fetchFonts = (): Promise<void> => fetchLetters('en').then(() => isLoaded.set(true));

export const useFontsLoaded = (): boolean => useStateOf(isLoaded);
