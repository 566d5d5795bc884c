import { framePages } from './framePages';
import type { BackKey, BackKeyHandler } from './types';

interface Entry {
  handler: BackKeyHandler;
  onEscape?: () => void;
}

const entries: Entry[] = [];

const press = (): boolean => entries.toReversed().some(({ handler }) => handler());

/**
 * The browser's back button is this platform's back key. One extra history entry stands on top; leaving it is a press,
 * and a press that is taken puts it back. It is known by its mark: one from before a reload may have pages ahead of it.
 */
let mark = Math.random();

const isGuarded = (): boolean => history.state?.tavo === mark;

/** What adds entries of its own to the history makes sure first that the guard lies below them. */
export function guard(): void {
  if (!isGuarded()) history.pushState({ tavo: mark }, '');
}

/** With the next touch comes a new guard, and what lies ahead in the history goes. */
export function renewGuard(): void {
  mark = Math.random();
}

function followKey({ key, isComposing }: KeyboardEvent): void {
  guard();
  // While a word is being put together, Escape belongs to the keyboard.
  if (key === 'Escape' && !isComposing) entries.at(-1)?.onEscape?.();
}

let isLeaving = false;

if (typeof window !== 'undefined') {
  if (history.state?.tavo) framePages.skip();
  // Browsers skip entries that were made before the visitor touched the page.
  window.addEventListener('pointerdown', guard);
  // On the way down: fields and buttons keep their keys to themselves.
  window.addEventListener('keydown', followKey, true);
  window.addEventListener('popstate', () => {
    isLeaving = false;
    if (!press()) backKey.exitApp();
    // Whoever took the press may have done so to leave.
    else if (!isLeaving) guard();
  });
}

export const backKey: BackKey = {
  listen(handler, { onEscape } = {}) {
    const entry = { handler, onEscape };
    entries.push(entry);
    return () => {
      const index = entries.indexOf(entry);
      if (index >= 0) entries.splice(index, 1);
    };
  },

  /** To the page before this one. Where there is none, the app stays. */
  exitApp() {
    isLeaving = true;
    history.go(isGuarded() ? -2 : -1);
  },
};
