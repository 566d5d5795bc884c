import type { BackKey, BackKeyHandler } from './types';

const handlers: BackKeyHandler[] = [];

const press = (): boolean => handlers.toReversed().some((handler) => handler());

/**
 * The browser's back button is this platform's back key. One extra history entry stands on top; leaving it is a press,
 * and a press that is taken puts it back.
 */
const GUARD = { tavo: 'back-key' };

function guard(): void {
  if (history.state?.tavo !== GUARD.tavo) history.pushState(GUARD, '');
}

let isLeaving = false;

if (typeof window !== 'undefined') {
  // Browsers skip entries that were made before the visitor touched the page.
  window.addEventListener('pointerdown', guard, { once: true });
  window.addEventListener('popstate', () => {
    if (isLeaving) return;
    if (press()) guard();
    else backKey.exitApp();
  });
  window.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') handlers.at(-1)?.();
  });
}

export const backKey: BackKey = {
  listen(handler) {
    handlers.push(handler);
    return () => {
      const index = handlers.lastIndexOf(handler);
      if (index >= 0) handlers.splice(index, 1);
    };
  },
  exitApp() {
    isLeaving = true;
    history.back();
  },
};
