import type { Texts } from './keepValues';

const PREFIX = 'tavo:';

/** What the browser keeps under our own names; absent where it forbids it, and outside a browser. */
export function browserTexts(kind: 'localStorage' | 'sessionStorage'): Texts | undefined {
  try {
    const storage = window[kind];
    return {
      get: (key) => storage.getItem(PREFIX + key),
      set: (key, text) => storage.setItem(PREFIX + key, text),
      remove: (key) => storage.removeItem(PREFIX + key),
      clear() {
        for (const key of Object.keys(storage)) if (key.startsWith(PREFIX)) storage.removeItem(key);
      },
    };
  } catch {
    return undefined;
  }
}
