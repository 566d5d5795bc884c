import type { KeyValueStore } from './types';

/** Each of them raises when the device refuses: it may be full or damaged, or the window a private one. */
export interface Texts {
  get(key: string): string | null | undefined;
  set(key: string, text: string): void;
  remove(key: string): unknown;
  clear(): void;
}

/**
 * Keeps values as texts, and with them their types. What the device won't read counts as absent, and what it refuses to
 * keep or to remove stays as it should be until the app is closed.
 */
export function keepValues(texts?: Texts): Omit<KeyValueStore, 'onChangeElsewhere'> {
  /** What the device has refused; undefined is a value that it should have removed. */
  const refused = new Map<string, string | undefined>();

  function change(key: string, text: string | undefined, act: (on: Texts) => unknown): void {
    refused.set(key, text);
    if (!texts) return;
    try {
      act(texts);
      // Some devices take a value without a word, and don't keep it.
      if ((texts.get(key) ?? undefined) === text) refused.delete(key);
    } catch (error) {
      console.warn('[STORAGE] could not change', key, error);
    }
  }

  return {
    get(key) {
      try {
        const text = refused.has(key) ? refused.get(key) : texts?.get(key);
        return text ? (JSON.parse(text) as string | number | boolean) : undefined;
      } catch {
        // Refused, or written under our key by somebody else: neither must keep the app from starting.
        return undefined;
      }
    },
    set(key, value) {
      const text = JSON.stringify(value);
      change(key, text, (on) => on.set(key, text));
    },
    remove: (key) => change(key, undefined, (on) => on.remove(key)),
    clear() {
      refused.clear();
      texts?.clear();
    },
  };
}
